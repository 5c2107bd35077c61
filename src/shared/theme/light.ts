import { colors } from './colors';
import { families } from './fonts';
import { merge } from './merge';

const tint = undefined as string | undefined;

/** For text: the palette's colours have too little contrast on light backgrounds. */
const readableBlue = '#0063cc';
const readableGreen = '#0f6b4c';
const readableYellow = '#8a6a00';

/** Shared by both themes. If a text has several weights or sizes, their order here decides. */
export const fixedTheme = {
  font: {
    family: families,
    size: {
      mini: { font: 12, line: 14 },
      small: { font: 14, line: 17 },
      default: { font: 16, line: 20 },
      defaultSpacious: { font: 16, line: 24 },
      large: { font: 18, line: 22 },
      XL: { font: 21, line: 25 },
    },
  },
  icon: { size: { small: 14, medium: 18, large: 22, xl: 28, xxl: 36 } },
};

export const lightTheme = {
  name: 'light' as 'light' | 'dark',
  interaction: readableBlue,
  separator: colors.neutral300,
  font: {
    defaultColor: colors.darkBlue,
    highlightColor: readableBlue,
    subtileColor: colors.neutral550,
    redColor: colors.statusError500,
    yellowColor: readableYellow,
  },
  screen: { background: colors.neutral200, subtleBackground: colors.neutral100 },
  header: { background: colors.neutral100, icon: colors.black, text: colors.black },
  coloredHeader: {
    background: colors.yellow,
    lightBackground: colors.primary200,
    bottomBorder: colors.yellowHover,
    button: { background: colors.white },
  },
  tabBar: {
    tab: {
      selected: { border: colors.yellow, text: colors.darkBlue },
      default: { border: colors.neutral300, text: colors.darkBlue },
    },
    background: colors.white,
  },
  tabSwitch: {
    tab: { selected: { background: colors.white }, default: { background: colors.neutral250 } },
    background: colors.neutral250,
  },
  button: {
    primary: { background: colors.yellow, text: colors.darkBlue },
    secondary: { background: colors.neutral300, text: colors.darkBlue },
    tertiary: { background: colors.white, text: colors.darkBlue },
    destructive: { background: colors.red, text: colors.white },
  },
  card: {
    background: colors.white,
    yellowBorder: colors.yellow,
    selectedBorder: colors.yellow,
    defaultBorder: colors.white,
    neutralBorder: colors.neutral350,
    warningBorder: colors.statusWarning,
    errorBorder: colors.error500,
    successBorder: colors.statusSuccess,
    changeBorder: colors.interaction300,
    divider: colors.neutral250,
  },
  modal: {
    background: colors.white,
    closeIcon: { colorWithBackdrop: colors.black, backgroundWithBackgrop: colors.white },
    button: {
      spacer: colors.white,
      background: colors.neutral200,
      text: { emphasize: colors.blue, default: colors.neutral550 },
    },
  },
  carouselModal: { background: colors.white, bulletColor: colors.yellow, linkColor: readableBlue },
  bottomFloater: { background: colors.white, border: colors.neutral300 },
  bottomPanel: {
    header: colors.white,
    grabLine: colors.neutral350,
    seperator: colors.neutral250,
    background: colors.neutral200,
  },
  tooltip: { background: colors.white, overlayColor: 'rgba(60, 60, 60, 0.3)' },
  bullet: { icon: colors.darkBlue, background: colors.yellow },
  list: {
    item: { background: colors.white, text: colors.darkBlue, border: colors.neutral250 },
    group: { border: colors.neutral300 },
    separator: { color: colors.neutral250 },
  },
  input: {
    background: colors.white,
    cardBackground: colors.neutral200,
    placeholder: colors.neutral550,
    text: colors.darkBlue,
    border: colors.neutral300,
    closeIcon: { background: colors.neutral250, cardBackground: colors.neutral300 },
  },
  textInput: {
    default: { background: colors.white, border: colors.white, text: colors.black },
    focused: { border: colors.white },
    disabled: { background: colors.neutral300 },
  },
  datePicker: {
    default: {
      background: colors.white,
      border: colors.neutral300,
      placeHolder: colors.neutral550,
      text: colors.darkBlue,
    },
    focused: { border: colors.yellow },
  },
  realtimePickerModal: {
    selectedBorder: colors.yellow,
    defaultBorder: colors.neutral300,
    betweenBorder: colors.neutral250,
    seperator: colors.neutral250,
  },
  keyboardDismiss: { background: colors.neutral250 },
  refreshControl: { text: colors.darkBlue },
  scrollToPosition: { background: colors.white, border: colors.neutral300 },
  switch: { true: colors.yellow },
  skeleton: { background: colors.neutral250, highlight: colors.white },

  statusBadge: {
    warning: colors.lightYellow,
    change: colors.interaction100,
    success: colors.opstap200,
    error: 'rgba(239, 57, 52, 0.15)',
    neutral: colors.neutral300,
  },
  notification: { shadow: colors.black, border: colors.neutral300, background: colors.white },
  notificationBullet: { background: colors.red, text: colors.white },
  messageBanner: { background: colors.interaction100, text: colors.darkBlue },
  missingPermissionsBar: { background: colors.lightYellow, text: colors.darkBlue },
  announcementBanner: {
    active: {
      leftBorder: colors.error400,
      background: colors.error100,
      text: colors.darkBlue,
      counter: { background: colors.error500, text: colors.white },
      arrowTintColor: colors.darkBlue,
    },
    future: {
      leftBorder: colors.neutral350,
      background: colors.neutral250,
      text: colors.black,
      counter: { background: colors.neutral550, text: colors.white },
      arrowTintColor: colors.black,
    },
  },
  announcements: { separator: colors.neutral250 },
  detourCard: { separator: colors.neutral250 },

  lineBox: { defaultColor: colors.neutral550, border: colors.neutral300 },
  lineGroupCard: { seperator: colors.neutral250 },
  lineScreen: {
    header: { background: colors.white, seperator: colors.neutral250 },
    departure: { background: colors.white, border: colors.neutral250 },
    midnightCell: { background: colors.neutral250, text: colors.darkBlue },
    background: colors.neutral200,
  },
  stopScreen: {
    stopHeader: { background: colors.white, seperator: colors.neutral250 },
    timeHeader: { background: colors.neutral200 },
    issuesBanner: { background: colors.error100, text: colors.darkBlue },
  },
  stopCard: { passageBackground: colors.neutral200 },
  rideScreen: {
    header: { background: colors.white, seperator: colors.neutral250 },
    panel: { header: { background: colors.white }, background: colors.white },
    departure: {
      highlighted: { background: colors.primary100 },
      default: { background: colors.white },
    },
    background: colors.neutral200,
  },
  departure: {
    realtimeStatus: {
      default: { background: colors.neutral300, text: colors.darkBlue },
      noTracking: { background: colors.primary100, text: colors.darkBlue },
      cancelled: { background: '#FEF1F1', text: '#C91512', timestampText: '#E11814' },
    },
    lastStopLabel: {
      seperator: colors.neutral300,
      badge: { background: colors.neutral200, text: colors.darkBlue },
    },
    realtimeLabel: {
      early: { background: 'rgba(81, 122, 245, 0.15)', text: colors.blue },
      late: { background: 'rgba(239, 57, 52, 0.15)', text: colors.red700 },
      default: { background: 'rgba(33, 166, 122, 0.15)', text: readableGreen },
    },
  },
  searchScreen: {
    followYourRideButton: { background: colors.yellow, underlayColor: colors.yellowHover },
    locationHoverButton: {
      background: colors.white,
      color: colors.darkBlue,
      colorUserPosition: colors.interaction300,
    },
  },
  blueDot: { backgroundColor: colors.interaction300 },

  route: {
    panel: {
      header: { background: colors.white },
      background: colors.neutral200,
      headerBorder: colors.neutral250,
      walkOrBikeStep: { background: colors.neutral200 },
      step: { background: colors.white, label: { text: colors.neutral550, seperator: colors.neutral300 } },
      bottom: { border: colors.neutral250, background: colors.white },
      operatorBackground: colors.neutral200,
    },
    map: { actionButton: { background: colors.white } },
  },
  routeplanner: {
    dateTimePicker: { seperator: { selected: colors.yellow, default: colors.neutral300 } },
    realtimeBanner: { background: colors.opstap200, border: colors.opstap300, text: colors.darkBlue },
    routeOptions: {
      subtitle: colors.neutral550,
      separator: colors.neutral250,
      switch: colors.yellow,
      tile: { background: colors.white, border: colors.neutral300, selectedBorder: colors.yellow },
      track: { min: colors.yellow, max: colors.neutral300 },
    },
    routeResult: {
      iconOverride: tint,
      background: colors.white,
      walkLabel: { background: colors.neutral200, text: colors.darkBlue },
      bikeLabel: { background: colors.neutral200, text: colors.darkBlue },
      duration: { background: colors.neutral200, text: colors.darkBlue },
      day: { background: colors.neutral250, text: colors.darkBlue },
      errorText: colors.statusError500,
    },
    loadMoreText: colors.darkBlue,
    header: { background: colors.yellow },
    option: { background: colors.neutral200 },
    defaultLineColor: colors.grey,
    dottedColor: colors.neutral400,
    timeLineLocationMarker: colors.darkBlue,
    providers: { ZAPPEL: '#5E50A1' },
    routestep: {
      cancelledWarning: { background: '#FEF1F1', text: '#C91512' },
      intermediate: { background: colors.neutral200 },
    },
    item: { route: { color: colors.darkBlue } },
    locationSuggestion: { closeIcon: colors.neutral550 },
    routeSuggestion: { closeIcon: colors.neutral550 },
  },

  followYourRide: {
    header: { background: colors.white, border: colors.neutral250 },
    subtitle: colors.neutral550,
    highlightedDeparture: { background: colors.primary100 },
    iconOverride: tint,
    panel: {
      option: {
        background: colors.white,
        border: { selected: colors.yellow, default: colors.neutral300 },
      },
    },
  },
  beaconCard: {
    background: colors.white,
    isPinned: { background: colors.primary200, text: colors.darkBlue },
    state: { unknown: '#f6f6f6', frozen: '#cc3333', updating: '#27ae60' },
    currentVehicle: { background: colors.opstap200, text: colors.darkBlue },
  },
  vehicleBeaconCard: { border: colors.yellow },
  travelStateCard: { subtleText: colors.neutral550 },
  digitalTravelCard: { border: colors.opstap300, seperator: colors.neutral250 },
  digitalTravelDetails: {
    cardnr: colors.neutral550,
    qrLabel: colors.darkBlue,
    qrBackground: colors.opstap200,
    qrBorder1: colors.statusSuccess,
    qrBorder2: `${colors.statusSuccess}99`,
    // Has enough contrast on both greens.
    qrStatus: colors.neutral700,
  },

  ticketDetails: {
    topBackground: colors.neutral200,
    bottomBackground: colors.neutral200,
    qr: { default: { footerText: colors.darkBlue }, expired: { footerText: colors.white } },
  },
  ticketComponent: {
    expired: {
      text: colors.white,
      background: colors.black,
      collapsibleIcon: colors.white,
      moreInfoChevron: colors.white,
      controlCode: { background: colors.neutral600, text: colors.white },
    },
    default: {
      text: colors.darkBlue,
      background: colors.white,
      collapsibleIcon: colors.darkBlue,
      moreInfoChevron: colors.darkBlue,
      validUntilBorder: colors.yellow,
      pulseColors: [colors.neutral250, colors.yellow],
      pulsingTextColor: colors.darkBlue,
      amountLeft: colors.neutral550,
      timerBackgroundColor: colors.neutral200,
      historicalExpiredTextColor: colors.neutral600,
      historicalExpiredBadge: colors.neutral300,
      showUsageLabel: readableBlue,
      closeToExpiryBackground: colors.lightYellow,
      dashColor: colors.neutral350,
      licensePlateBackground: colors.white,
      licensePlateBorder: colors.red700,
      licensePlateText: colors.red700,
      timeBox: { backgroundColor: colors.neutral200 },
      timeLeft: { past: colors.neutral350, left: colors.yellow },
      plusButton: { background: colors.yellow, text: colors.darkBlue },
      minusButton: { background: colors.neutral300, text: colors.darkBlue },
      controlCode: { background1: colors.yellow, background2: colors.primary200, text: colors.darkBlue },
      orderLimitContainer: { background: colors.lightYellow, text: colors.darkBlue },
    },
  },
  ticketsGroup: {
    counter: {
      default: { background: colors.neutral300, text: colors.darkBlue },
      highlight: { background: colors.yellow, text: colors.darkBlue },
    },
    horizontalLine: colors.neutral300,
    chevron: colors.darkBlue,
  },
  boughtProductsError: { text: colors.darkBlue },
  productHistory: {
    filter: { background: colors.white },
    productUsage: { background: colors.white },
  },
  voucherCard: {
    separator: colors.neutral250,
    input: { background: { default: colors.neutral200, disabled: colors.neutral300 } },
    nis: { background: colors.neutral200 },
  },
  paymentMethodLinkCard: { border: colors.neutral300, iconBackground: colors.neutral200 },
  paymentMethodOverviewScreen: {
    dashedButtonBorder: colors.neutral400,
    paymentMethodCard: { selectedBorder: colors.yellow, defaultBorder: colors.neutral300 },
    separator: colors.neutral250,
  },
  subscriptions: {
    disclaimerCard: { background: colors.interaction100, text: colors.darkBlue },
    pivexCard: {
      default: { background: colors.white, border: colors.neutral300 },
      selected: { border: colors.yellow },
      errorText: colors.statusError500,
      statusLabel: {
        default: colors.opstap200,
        expired: colors.neutral300,
        text: { default: readableGreen, expired: colors.black },
      },
    },
    subscriptionCard: {
      default: { background: colors.white, text: colors.darkBlue },
      expired: { text: colors.neutral550 },
      closeToExpiry: { background: colors.lightYellow, text: colors.darkBlue },
      activeContainer: { text: readableGreen, background: colors.opstap200 },
      newLabel: { background: colors.yellow, text: colors.darkBlue },
    },
  },
  selectPivexCard: {
    disclaimer: { background: colors.interaction100 },
    noCardsContainer: { background: colors.neutral200, text: colors.darkBlue },
  },
  tolvia: {
    card: { background: colors.white, text: colors.darkBlue },
    qrScreen: { background: colors.neutral200, text: colors.darkBlue },
    selectPto: { border: colors.neutral300, selectedBorder: colors.yellow },
  },

  moreScreen: {
    menuItem: {
      background: colors.white,
      invertedBackground: colors.darkBlue,
      invertedHighlightColor: colors.yellow,
      invertedColor: colors.white,
    },
  },
  deleteAccountAction: { color: colors.statusError500 },
  betaSignUp: { imageBackground: colors.primary200 },
  onboarding: { background: colors.white, logoBackground: colors.yellow, check: colors.statusSuccess },
  consents: {
    buttonBar: { background: colors.white },
    consentOptionHeaderBackground: colors.neutral200,
  },
  inAppRating: { green: '#21A67A', red: '#C91512' },
};

export const light = merge(fixedTheme, lightTheme);
