import {
  mdiAccessPointOff,
  mdiAccount,
  mdiAccountArrowRightOutline,
  mdiAccountCircleOutline,
  mdiAccountGroup,
  mdiAccountMultiple,
  mdiAccountMultipleOutline,
  mdiAccountMultiplePlus,
  mdiAlert,
  mdiAlertCircle,
  mdiAlertOctagon,
  mdiAlertOutline,
  mdiArrowDown,
  mdiArrowLeft,
  mdiArrowUp,
  mdiBell,
  mdiBellCogOutline,
  mdiBellOutline,
  mdiBellRing,
  mdiBellRingOutline,
  mdiBicycle,
  mdiBus,
  mdiBusClock,
  mdiBusSide,
  mdiBusStop,
  mdiCalendarAlert,
  mdiCalendarClock,
  mdiCalendarMonthOutline,
  mdiCalendarRemoveOutline,
  mdiCalendarSyncOutline,
  mdiCar,
  mdiCardAccountDetailsOutline,
  mdiCartOutline,
  mdiCheck,
  mdiCheckBold,
  mdiCheckCircle,
  mdiCheckCircleOutline,
  mdiCheckDecagram,
  mdiCheckboxBlankOutline,
  mdiCheckboxMarked,
  mdiCheckboxMarkedCircle,
  mdiChevronDown,
  mdiChevronLeft,
  mdiChevronRight,
  mdiChevronUp,
  mdiCircleOutline,
  mdiClockEnd,
  mdiClockStart,
  mdiClose,
  mdiCloseCircle,
  mdiCog,
  mdiCogOutline,
  mdiContactlessPayment,
  mdiCrosshairs,
  mdiCrosshairsGps,
  mdiCrosshairsOff,
  mdiCurrencyEur,
  mdiDirectionsFork,
  mdiDoorOpen,
  mdiDotsHorizontal,
  mdiDotsVertical,
  mdiDragHorizontalVariant,
  mdiEmailOutline,
  mdiExportVariant,
  mdiFilterVariant,
  mdiFrequentlyAskedQuestions,
  mdiHeart,
  mdiHeartCircle,
  mdiHeartOutline,
  mdiHistory,
  mdiHumanWheelchair,
  mdiHumanWhiteCane,
  mdiInformation,
  mdiInformationOutline,
  mdiMagnify,
  mdiMapMarker,
  mdiMapMarkerDistance,
  mdiMapMarkerPath,
  mdiMenuRight,
  mdiMessageDraw,
  mdiMinusCircle,
  mdiNavigationVariantOutline,
  mdiOpenInNew,
  mdiPencil,
  mdiPhone,
  mdiPlus,
  mdiPlusCircle,
  mdiQrcode,
  mdiRefresh,
  mdiReplay,
  mdiSignPole,
  mdiSignText,
  mdiSquareEditOutline,
  mdiSubwayVariant,
  mdiSwapHorizontalCircle,
  mdiSwapVertical,
  mdiTagOutline,
  mdiThumbDown,
  mdiThumbDownOutline,
  mdiThumbUp,
  mdiThumbUpOutline,
  mdiTicketAccount,
  mdiTicketConfirmationOutline,
  mdiTicketOutline,
  mdiTicketPercent,
  mdiTicketPercentOutline,
  mdiTrain,
  mdiTram,
  mdiTramSide,
  mdiTransitConnectionVariant,
  mdiTrashCanOutline,
  mdiWalk,
  mdiWeatherNight,
  mdiWeatherPartlyCloudy,
  mdiWheelchairAccessibility,
  mdiWifi,
  mdiWifiOff,
} from './glyphs';
import { createIcon } from './icons/createIcon';
import { quva, ravelo, wov, zappel, zerl } from './icons/marks';
import { colors, type ColorName } from './theme';

export { OnboardingBackground } from './icons/OnboardingBackground';
export { createIconFromLibrary, createLanguageDependentIcon } from './icons/otherIcons';
export {
  createIcon,
  getIconScale,
  getSizeFromIconProps,
  type Drawing,
  type Icon,
  type IconProps,
} from './icons/createIcon';

const { grey, opstap300: green, red, yellow, interaction300: blue } = colors;
/** Amber that can be seen on white as well as on black. */
const amber = '#d07c00';

const plain = (path: string, color: string) => createIcon([{ path, color }]);

/** Drawn in the colour of the text, light or dark. */
const ink = (path: string, board?: string) =>
  createIcon([{ path, color: colors.darkBlue }], [{ path, color: colors.neutral250 }], { board });

const inkTinted = (path: string, dark: ColorName) => createIcon([{ path, color: colors.darkBlue }], dark);

/** A filled shape whose holes are a sign: they stay white (dark on yellow), whatever lies behind the icon. */
const backing = 'M12 4A8 8 0 1 1 12 20A8 8 0 1 1 12 4Z';
const sign = (path: string, color: string, signColor = colors.white) =>
  createIcon([
    { path: backing, color: signColor },
    { path, color },
  ]);

/** Yellow alone could not be seen on white: there it has an outline. */
const yellowBell = (path: string, outline: string) =>
  createIcon(
    [
      { path, color: yellow },
      { path: outline, color: colors.darkBlue },
    ],
    [{ path, color: yellow }],
  );

/** From one traveller to a crowd, which stands below a vehicle drawn at the top of its board: each wider than the one before, at the same height. */
const crowd = (path: string, color: string, board: string) =>
  createIcon([{ path, color }], undefined, { board });

export const AccessIcon = ink(mdiDoorOpen);
export const Add = ink(mdiPlus);
export const AddBlack = plain(mdiPlus, colors.darkBlue);
export const AddedStop = plain(mdiBusStop, green);
export const ArrowDown = ink(mdiChevronDown);
export const ArrowLeft = ink(mdiChevronLeft);
export const ArrowLeftBlack = ink(mdiArrowLeft);
export const ArrowLeftHeader = ink(mdiArrowLeft);
export const ArrowOnSquareExternal = ink(mdiOpenInNew);
export const ArrowRight = ink(mdiChevronRight);
export const ArrowUp = ink(mdiChevronUp);
export const Bell = plain(mdiBellOutline, grey);
export const BellYellow = yellowBell(mdiBell, mdiBellOutline);
export const Bicycle = plain(mdiBicycle, grey);
export const BigCheck = plain(mdiCheckBold, green);
export const Bus = ink(mdiBus);
export const BusCrowdedness = ink(mdiBusSide, '0 5.5 24 24');
export const BuyTickets = inkTinted(mdiCartOutline, 'white');
export const Calendar = ink(mdiCalendarMonthOutline);
export const CalendarDeactivated = ink(mdiCalendarRemoveOutline);
export const CalendarExpiryWarning = plain(mdiCalendarAlert, amber);
export const Car = ink(mdiCar);
export const CaretRight = plain(mdiMenuRight, grey);
export const ChangedStop = plain(mdiBusStop, blue);
export const CheckCircle = plain(mdiCheckCircleOutline, grey);
export const CheckedGreen = sign(mdiCheckboxMarkedCircle, green);
export const CheckYellow = sign(mdiCheckCircle, yellow, colors.darkBlue);
export const ChevronDown = plain(mdiChevronDown, grey);
export const ChevronRight = plain(mdiChevronRight, grey);
export const ChevronUp = plain(mdiChevronUp, grey);
export const CircularCheck = sign(mdiCheckCircle, green);
export const Clear = plain(mdiCloseCircle, grey);
export const Close = ink(mdiClose);
export const Connected = plain(mdiWifi, green);
export const CrowdednessBusy = crowd(mdiAccountGroup, amber, '-0.5 3.6 25 18.3');
export const CrowdednessLow = crowd(mdiAccount, green, '3 3 18 18');
export const CrowdednessMax = crowd(mdiAccountMultiplePlus, red, '-0.5 4.4 25 15.3');
export const CrowdednessModerate = crowd(mdiAccountMultiple, green, '1 2.5 22 17.9');
export const DefaultStop = ink(mdiBusStop);
export const DigitalTravel = ink(mdiContactlessPayment);
export const Disruption = plain(mdiAlert, red);
export const Disturbance = sign(mdiAlertOctagon, red);
export const Drag = ink(mdiDragHorizontalVariant);
export const DragDown = ink(mdiArrowDown);
export const DragUp = ink(mdiArrowUp);
export const Edit = ink(mdiSquareEditOutline);
export const ExpiryWarning = sign(mdiAlertCircle, colors.statusWarning, colors.darkBlue);
export const FAQ = ink(mdiFrequentlyAskedQuestions);
export const Favorite = ink(mdiHeart);
export const FavoriteStop = sign(mdiHeartCircle, red);
export const Feedback = ink(mdiMessageDraw);
export const FilterOptions = inkTinted(mdiFilterVariant, 'white');
export const FollowActive = yellowBell(mdiBellRing, mdiBellRingOutline);
export const FollowInactive = plain(mdiBellOutline, grey);
export const Full = plain(mdiAccountMultiplePlus, red);
export const Gear = plain(mdiCogOutline, grey);
export const GrayUnchecked = plain(mdiCircleOutline, grey);
export const GreenCheck = plain(mdiCheck, green);
export const GreenChecked = sign(mdiCheckboxMarked, green);
export const Haltepaal = plain(mdiSignPole, grey);
export const History = ink(mdiHistory);
export const Info = plain(mdiInformationOutline, grey);
export const InfoBlue = sign(mdiInformation, blue);
export const InfoBlueCircle = plain(mdiInformationOutline, blue);
export const InfoGray = plain(mdiInformationOutline, grey);
export const LineBadgeChanged = sign(mdiSwapHorizontalCircle, blue);
export const LineBadgeFavorite = sign(mdiHeartCircle, red);
export const LineBadgeHistory = plain(mdiHistory, grey);
export const LineBadgeNew = sign(mdiPlusCircle, green);
export const LineBadgeNotServed = sign(mdiCloseCircle, red);
export const LineBadgeRemoved = sign(mdiMinusCircle, red);
export const LinesChanged = ink(mdiTransitConnectionVariant);
export const LocationArrow = plain(mdiNavigationVariantOutline, grey);
export const LocationChanged = ink(mdiMapMarkerDistance);
export const LocationMarker = ink(mdiMapMarker);
export const LocationTarget = plain(mdiCrosshairs, grey);
export const LocationTargetCentered = plain(mdiCrosshairsGps, blue);
export const Mail = ink(mdiEmailOutline);
export const ManyAvailable = plain(mdiAccount, green);
export const Moon = plain(mdiWeatherNight, grey);
export const NoConnection = plain(mdiWifiOff, red);
export const NoFavorite = ink(mdiHeartOutline);
export const NoGPS = inkTinted(mdiCrosshairsOff, 'neutral300');
export const NoRealtime = plain(mdiAccessPointOff, grey);
export const NotServedStop = plain(mdiBusStop, red);
export const OnlyStanding = plain(mdiAccountGroup, amber);
export const Options = ink(mdiDotsHorizontal);
export const PartlyCloudy = plain(mdiWeatherPartlyCloudy, grey);
export const Pencil = ink(mdiPencil);
export const PersonalisedNotifications = ink(mdiBellCogOutline);
export const Phone = inkTinted(mdiPhone, 'white');
export const QR = inkTinted(mdiQrcode, 'neutral250');
export const QUVA = createIcon(quva.square);
export const QUVARounded = createIcon(quva.round);
export const Ravelo = createIcon(ravelo.square);
export const RaveloNotificationIcon = plain(mdiBusClock, grey);
export const RaveloRounded = createIcon(ravelo.round);
export const Recurring = plain(mdiCalendarSyncOutline, grey);
export const Refresh = inkTinted(mdiRefresh, 'white');
export const RemovedStop = plain(mdiBusStop, grey);
export const Replay = plain(mdiReplay, grey);
export const RouteChanged = ink(mdiDirectionsFork);
export const RoutePlanner = plain(mdiMapMarkerPath, grey);
export const Search = ink(mdiMagnify);
export const SelectedCheckmark = sign(mdiCheckDecagram, blue);
export const Settings = inkTinted(mdiCog, 'neutral250');
export const Share = plain(mdiExportVariant, grey);
export const ShareProduct = plain(mdiAccountArrowRightOutline, grey);
export const SmallCheck = plain(mdiCheckBold, green);
export const SomeAvailable = plain(mdiAccountMultiple, green);
export const StopNameChanged = ink(mdiSignText);
export const Storing = plain(mdiAlert, red);
export const StoringFuture = plain(mdiAlertOutline, grey);
export const Subway = ink(mdiSubwayVariant);
export const Switch = ink(mdiSwapVertical);
export const Tag = plain(mdiTagOutline, grey);
export const ThumbDown = plain(mdiThumbDownOutline, grey);
export const ThumbsDownBlack = ink(mdiThumbDown);
export const ThumbsDownRed = plain(mdiThumbDown, red);
export const ThumbsUpBlack = ink(mdiThumbUp);
export const ThumbsUpGreen = plain(mdiThumbUp, green);
export const ThumbUp = plain(mdiThumbUpOutline, grey);
export const Ticket = ink(mdiTicketConfirmationOutline);
export const TicketGeneral = plain(mdiTicketOutline, grey);
export const TicketHolder = ink(mdiCardAccountDetailsOutline);
export const TicketOptions = inkTinted(mdiTicketPercentOutline, 'white');
export const TicketPrice = ink(mdiCurrencyEur);
export const TicketReceived = inkTinted(mdiTicketAccount, 'white');
export const TimetableChanged = plain(mdiCalendarClock, blue);
export const Train = ink(mdiTrain);
export const Tram = ink(mdiTram);
export const TramCrowdedness = ink(mdiTramSide, '-5 1 34 34');
export const TrashRed = plain(mdiTrashCanOutline, red);
export const Travellers = ink(mdiAccountMultipleOutline);
export const UncheckedGray = plain(mdiCheckboxBlankOutline, grey);
export const User = plain(mdiAccountCircleOutline, grey);
export const ValidFrom = ink(mdiClockStart);
export const ValidUntil = ink(mdiClockEnd);
export const Vergrootglas = plain(mdiMagnify, grey);
export const VerticalDots = inkTinted(mdiDotsVertical, 'white');
export const VisuallyImpairedChanged = plain(mdiHumanWhiteCane, blue);
export const Voucher = plain(mdiTicketPercent, grey);
export const Walk = plain(mdiWalk, grey);
export const WheelchairAssistanceChanged = plain(mdiHumanWheelchair, blue);
export const WheelchairChanged = plain(mdiWheelchairAccessibility, blue);
export const WOV = createIcon(wov.square);
export const WOVRounded = createIcon(wov.round);
export const ZappelIcon = createIcon(zappel.round);
export const ZERL = createIcon(zerl.square);
export const ZERLRounded = createIcon(zerl.round);
