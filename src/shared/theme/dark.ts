import { colors } from './colors';
import { fixedTheme, type lightTheme } from './light';
import { merge } from './merge';

const translucentGreen = `${colors.opstap250}66`;
const translucentRed = 'rgba(239, 57, 52, 0.4)';
const translucentBlue = 'rgba(81, 122, 245, 0.4)';

/** For text on coloured backgrounds, where the palette's tints are too dark. */
const readableRed = '#fbb9b7';
const readableBlue = '#b3c6ff';

const darkTheme: typeof lightTheme = {
  name: 'dark',
  interaction: colors.interaction200,
  separator: colors.darkBlueHover,
  font: {
    defaultColor: colors.neutral250,
    highlightColor: colors.interaction200,
    subtileColor: colors.neutral400,
    redColor: colors.error300,
    yellowColor: colors.yellow,
  },
  screen: { background: colors.black, subtleBackground: colors.neutral700 },
  header: { background: colors.neutral700, icon: colors.neutral250, text: colors.neutral250 },
  coloredHeader: {
    background: colors.neutral700,
    lightBackground: colors.grey600,
    bottomBorder: colors.darkBlueHover,
    button: { background: colors.darkBlueHover },
  },
  tabBar: {
    tab: {
      selected: { border: colors.yellow, text: colors.yellow },
      default: { border: colors.darkBlueHover, text: colors.neutral250 },
    },
    background: colors.neutral700,
  },
  tabSwitch: {
    tab: { selected: { background: colors.darkBlueHover }, default: { background: colors.neutral700 } },
    background: colors.neutral700,
  },
  button: {
    primary: { background: colors.yellow, text: colors.neutral700 },
    secondary: { background: colors.darkBlueHover, text: colors.neutral250 },
    tertiary: { background: colors.neutral700, text: colors.neutral250 },
    destructive: { background: colors.red, text: colors.white },
  },
  card: {
    background: colors.grey600,
    yellowBorder: colors.yellow,
    selectedBorder: colors.yellow,
    defaultBorder: colors.darkBlueHover,
    neutralBorder: colors.neutral500,
    warningBorder: colors.statusWarning,
    errorBorder: colors.error400,
    successBorder: colors.statusSuccess,
    changeBorder: colors.interaction300,
    divider: colors.darkBlueHover,
  },
  modal: {
    background: colors.neutral700,
    closeIcon: { colorWithBackdrop: colors.white, backgroundWithBackgrop: colors.black },
    button: {
      spacer: colors.neutral700,
      background: colors.darkBlueHover,
      text: { emphasize: readableBlue, default: colors.neutral200 },
    },
  },
  carouselModal: {
    background: colors.neutral700,
    bulletColor: colors.yellow,
    linkColor: colors.interaction200,
  },
  bottomFloater: { background: colors.neutral700, border: colors.darkBlueHover },
  bottomPanel: {
    header: colors.neutral700,
    grabLine: colors.neutral500,
    seperator: colors.darkBlueHover,
    background: colors.black,
  },
  tooltip: { background: colors.darkBlueHover, overlayColor: 'rgba(0, 0, 0, 0.6)' },
  bullet: { icon: colors.neutral250, background: colors.yellow },
  list: {
    item: { background: colors.neutral700, text: colors.neutral250, border: colors.darkBlueHover },
    group: { border: colors.darkBlueHover },
    separator: { color: colors.darkBlueHover },
  },
  input: {
    background: colors.neutral700,
    cardBackground: colors.darkBlueHover,
    placeholder: colors.neutral400,
    text: colors.neutral250,
    border: colors.darkBlueHover,
    closeIcon: { background: colors.darkBlueHover, cardBackground: colors.neutral550 },
  },
  textInput: {
    default: { background: colors.neutral700, border: colors.neutral700, text: colors.white },
    focused: { border: colors.neutral700 },
    disabled: { background: colors.neutral700 },
  },
  datePicker: {
    default: {
      background: colors.neutral700,
      border: colors.darkBlueHover,
      placeHolder: colors.neutral400,
      text: colors.neutral250,
    },
    focused: { border: colors.yellow },
  },
  realtimePickerModal: {
    selectedBorder: colors.yellow,
    defaultBorder: colors.darkBlueHover,
    betweenBorder: colors.darkBlueHover,
    seperator: colors.darkBlueHover,
  },
  keyboardDismiss: { background: colors.grey600 },
  refreshControl: { text: colors.neutral250 },
  scrollToPosition: { background: colors.neutral700, border: colors.darkBlueHover },
  switch: { true: colors.yellow },
  skeleton: { background: colors.darkBlueHover, highlight: colors.neutral550 },

  statusBadge: {
    warning: colors.darkYellow,
    change: translucentBlue,
    success: translucentGreen,
    error: translucentRed,
    neutral: colors.neutral600,
  },
  notification: { shadow: colors.black, border: colors.darkBlueHover, background: colors.grey600 },
  notificationBullet: { background: colors.red, text: colors.white },
  messageBanner: { background: colors.interaction400, text: colors.white },
  missingPermissionsBar: { background: colors.darkYellow, text: colors.white },
  announcementBanner: {
    active: {
      leftBorder: colors.error400,
      background: '#605152',
      text: colors.neutral250,
      counter: { background: colors.error500, text: colors.white },
      arrowTintColor: colors.neutral250,
    },
    future: {
      leftBorder: colors.neutral6,
      background: colors.neutral600,
      text: colors.neutral250,
      counter: { background: colors.neutral550, text: colors.white },
      arrowTintColor: colors.neutral250,
    },
  },
  announcements: { separator: colors.darkBlueHover },
  detourCard: { separator: colors.darkBlueHover },

  lineBox: { defaultColor: colors.neutral550, border: colors.neutral500 },
  lineGroupCard: { seperator: colors.darkBlueHover },
  lineScreen: {
    header: { background: colors.neutral700, seperator: colors.darkBlueHover },
    departure: { background: colors.neutral700, border: colors.darkBlueHover },
    midnightCell: { background: colors.darkBlueHover, text: colors.neutral250 },
    background: colors.black,
  },
  stopScreen: {
    stopHeader: { background: colors.neutral700, seperator: colors.darkBlueHover },
    timeHeader: { background: colors.black },
    issuesBanner: { background: '#605152', text: colors.neutral250 },
  },
  stopCard: { passageBackground: colors.darkBlueHover },
  rideScreen: {
    header: { background: colors.neutral700, seperator: colors.darkBlueHover },
    panel: { header: { background: colors.neutral700 }, background: colors.neutral700 },
    departure: {
      highlighted: { background: '#4c4a42' },
      default: { background: colors.neutral700 },
    },
    background: colors.black,
  },
  departure: {
    realtimeStatus: {
      default: { background: colors.neutral600, text: colors.white },
      noTracking: { background: '#4c4a42', text: colors.white },
      cancelled: {
        background: translucentRed,
        text: readableRed,
        timestampText: colors.error300,
      },
    },
    lastStopLabel: {
      seperator: colors.neutral600,
      badge: { background: colors.neutral600, text: colors.neutral250 },
    },
    realtimeLabel: {
      early: { background: translucentBlue, text: readableBlue },
      late: { background: translucentRed, text: readableRed },
      default: { background: `${colors.opstap250}22`, text: colors.opstap250 },
    },
  },
  searchScreen: {
    followYourRideButton: { background: colors.yellow, underlayColor: colors.yellowHover },
    locationHoverButton: {
      background: colors.grey600,
      color: colors.neutral250,
      colorUserPosition: colors.interaction200,
    },
  },
  blueDot: { backgroundColor: colors.interaction300 },

  route: {
    panel: {
      header: { background: colors.neutral700 },
      background: colors.black,
      headerBorder: colors.darkBlueHover,
      walkOrBikeStep: { background: colors.black },
      step: {
        background: colors.neutral700,
        label: { text: colors.neutral400, seperator: colors.darkBlueHover },
      },
      bottom: { border: colors.darkBlueHover, background: colors.neutral700 },
      operatorBackground: colors.darkBlueHover,
    },
    map: { actionButton: { background: colors.neutral700 } },
  },
  routeplanner: {
    dateTimePicker: { seperator: { selected: colors.yellow, default: colors.darkBlueHover } },
    realtimeBanner: { background: colors.grey600, border: colors.opstap250, text: colors.white },
    routeOptions: {
      subtitle: colors.neutral400,
      separator: colors.darkBlueHover,
      switch: colors.yellow,
      tile: {
        background: colors.neutral700,
        border: colors.darkBlueHover,
        selectedBorder: colors.yellow,
      },
      track: { min: colors.yellow, max: colors.darkBlueHover },
    },
    routeResult: {
      iconOverride: colors.neutral300,
      background: colors.grey600,
      walkLabel: { background: colors.darkBlueHover, text: colors.neutral250 },
      bikeLabel: { background: colors.darkBlueHover, text: colors.neutral250 },
      duration: { background: colors.darkBlueHover, text: colors.neutral250 },
      day: { background: colors.darkBlueHover, text: colors.neutral250 },
      errorText: colors.error300,
    },
    loadMoreText: colors.neutral250,
    header: { background: colors.grey600 },
    option: { background: colors.darkBlueHover },
    defaultLineColor: colors.grey,
    dottedColor: colors.neutral500,
    timeLineLocationMarker: colors.neutral250,
    providers: { ZAPPEL: '#5E50A1' },
    routestep: {
      cancelledWarning: { background: translucentRed, text: readableRed },
      intermediate: { background: colors.darkBlueHover },
    },
    item: { route: { color: colors.neutral250 } },
    locationSuggestion: { closeIcon: colors.neutral400 },
    routeSuggestion: { closeIcon: colors.neutral400 },
  },

  followYourRide: {
    header: { background: colors.neutral700, border: colors.darkBlueHover },
    subtitle: colors.neutral400,
    highlightedDeparture: { background: '#4c4a42' },
    iconOverride: colors.neutral250,
    panel: {
      option: {
        background: colors.grey600,
        border: { selected: colors.yellow, default: colors.darkBlueHover },
      },
    },
  },
  beaconCard: {
    background: colors.grey600,
    isPinned: { background: '#4c4a42', text: colors.white },
    state: { unknown: '#f6f6f6', frozen: '#cc3333', updating: '#27ae60' },
    currentVehicle: { background: colors.opstap350, text: colors.white },
  },
  vehicleBeaconCard: { border: colors.yellow },
  travelStateCard: { subtleText: colors.neutral400 },
  digitalTravelCard: { border: colors.opstap300, seperator: colors.darkBlueHover },
  digitalTravelDetails: {
    cardnr: colors.neutral400,
    qrLabel: colors.darkBlue,
    qrBackground: colors.opstap200,
    qrBorder1: colors.statusSuccess,
    qrBorder2: `${colors.statusSuccess}99`,
    // Has enough contrast on both greens.
    qrStatus: colors.neutral700,
  },

  ticketDetails: {
    topBackground: colors.black,
    bottomBackground: colors.black,
    qr: { default: { footerText: colors.darkBlue }, expired: { footerText: colors.darkBlue } },
  },
  ticketComponent: {
    expired: {
      text: colors.neutral250,
      background: colors.darkBlue,
      collapsibleIcon: colors.neutral250,
      moreInfoChevron: colors.neutral250,
      controlCode: { background: colors.neutral600, text: colors.neutral250 },
    },
    default: {
      text: colors.neutral250,
      background: colors.grey600,
      collapsibleIcon: colors.neutral250,
      moreInfoChevron: colors.neutral250,
      validUntilBorder: colors.yellow,
      pulseColors: [colors.neutral400, colors.yellow],
      pulsingTextColor: colors.darkBlue,
      amountLeft: colors.neutral400,
      timerBackgroundColor: colors.darkBlueHover,
      historicalExpiredTextColor: colors.neutral250,
      historicalExpiredBadge: colors.neutral600,
      showUsageLabel: colors.interaction200,
      closeToExpiryBackground: colors.darkYellow,
      dashColor: colors.neutral500,
      licensePlateBackground: colors.white,
      licensePlateBorder: colors.red700,
      licensePlateText: colors.red700,
      timeBox: { backgroundColor: colors.darkBlueHover },
      timeLeft: { past: colors.neutral600, left: colors.yellow },
      plusButton: { background: colors.yellow, text: colors.darkBlue },
      minusButton: { background: colors.darkBlueHover, text: colors.neutral250 },
      controlCode: { background1: colors.yellow, background2: colors.primary200, text: colors.darkBlue },
      orderLimitContainer: { background: colors.darkYellow, text: colors.white },
    },
  },
  ticketsGroup: {
    counter: {
      default: { background: colors.darkBlueHover, text: colors.neutral250 },
      highlight: { background: colors.yellow, text: colors.darkBlue },
    },
    horizontalLine: colors.darkBlueHover,
    chevron: colors.neutral250,
  },
  boughtProductsError: { text: colors.neutral250 },
  productHistory: {
    filter: { background: colors.darkBlueHover },
    productUsage: { background: colors.darkBlueHover },
  },
  voucherCard: {
    separator: colors.darkBlueHover,
    input: { background: { default: colors.darkBlueHover, disabled: colors.neutral700 } },
    nis: { background: colors.darkBlueHover },
  },
  paymentMethodLinkCard: { border: colors.darkBlueHover, iconBackground: colors.neutral250 },
  paymentMethodOverviewScreen: {
    dashedButtonBorder: colors.neutral500,
    paymentMethodCard: { selectedBorder: colors.yellow, defaultBorder: colors.darkBlueHover },
    separator: colors.darkBlueHover,
  },
  subscriptions: {
    disclaimerCard: { background: colors.interaction400, text: colors.white },
    pivexCard: {
      default: { background: colors.grey600, border: colors.darkBlueHover },
      selected: { border: colors.yellow },
      errorText: colors.error300,
      statusLabel: {
        default: translucentGreen,
        expired: colors.neutral600,
        text: { default: colors.white, expired: colors.white },
      },
    },
    subscriptionCard: {
      default: { background: colors.grey600, text: colors.neutral250 },
      expired: { text: colors.neutral300 },
      closeToExpiry: { background: colors.darkYellow, text: colors.white },
      activeContainer: { text: colors.white, background: translucentGreen },
      newLabel: { background: colors.yellow, text: colors.darkBlue },
    },
  },
  selectPivexCard: {
    disclaimer: { background: colors.interaction400 },
    noCardsContainer: { background: colors.neutral700, text: colors.neutral250 },
  },
  tolvia: {
    card: { background: colors.grey600, text: colors.neutral250 },
    qrScreen: { background: colors.black, text: colors.neutral250 },
    selectPto: { border: colors.darkBlueHover, selectedBorder: colors.yellow },
  },

  moreScreen: {
    menuItem: {
      background: colors.neutral700,
      invertedBackground: colors.yellow,
      invertedHighlightColor: colors.darkBlue,
      invertedColor: colors.darkBlue,
    },
  },
  deleteAccountAction: { color: colors.error300 },
  betaSignUp: { imageBackground: colors.grey600 },
  onboarding: {
    background: colors.neutral700,
    logoBackground: colors.yellow,
    check: colors.statusSuccess,
  },
  consents: {
    buttonBar: { background: colors.neutral700 },
    consentOptionHeaderBackground: colors.darkBlueHover,
  },
  inAppRating: { green: '#21A67A', red: '#C91512' },
};

export const dark = merge(fixedTheme, darkTheme);
