import {
  mdiAccount,
  mdiAccountArrowRightOutline,
  mdiAccountGroup,
  mdiAccountMultiple,
  mdiAccountMultipleOutline,
  mdiAccountMultiplePlus,
  mdiAlert,
  mdiAlertOctagon,
  mdiAlertOutline,
  mdiArrowLeft,
  mdiBell,
  mdiBellCogOutline,
  mdiBellOutline,
  mdiBellRing,
  mdiBellRingOutline,
  mdiBluetooth,
  mdiBusMarker,
  mdiCalendarAlert,
  mdiCalendarClock,
  mdiCalendarRemoveOutline,
  mdiCalendarSyncOutline,
  mdiCar,
  mdiCardAccountDetailsOutline,
  mdiCartOutline,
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
  mdiClockOutline,
  mdiClockStart,
  mdiCloseCircle,
  mdiCrosshairsGps,
  mdiCrosshairsOff,
  mdiCreditCardOutline,
  mdiCurrencyEur,
  mdiDirectionsFork,
  mdiDoorOpen,
  mdiDotsHorizontal,
  mdiDotsVertical,
  mdiEmailOutline,
  mdiExportVariant,
  mdiFilterVariant,
  mdiFrequentlyAskedQuestions,
  mdiHistory,
  mdiInformation,
  mdiInformationOutline,
  mdiMagnify,
  mdiMapMarker,
  mdiMapMarkerDistance,
  mdiMapMarkerPath,
  mdiMenuRight,
  mdiMessageDraw,
  mdiOpenInNew,
  mdiPhone,
  mdiPinOutline,
  mdiQrcode,
  mdiReplay,
  mdiSignPole,
  mdiSignalCellular1,
  mdiSignalCellular2,
  mdiSignalCellular3,
  mdiSignalOff,
  mdiSignText,
  mdiSquareEditOutline,
  mdiSwapVertical,
  mdiTagOutline,
  mdiThumbDown,
  mdiThumbDownOutline,
  mdiThumbUp,
  mdiThumbUpOutline,
  mdiTicketAccount,
  mdiTicketOutline,
  mdiTicketPercent,
  mdiTransitConnectionVariant,
  mdiWalk,
  mdiWeatherNight,
  mdiWeatherPartlyCloudy,
} from './moreGlyphs';
import { createIcon } from './icons/createIcon';
import { quva, ravelo, wov, zappel, zerl } from './icons/marks';
import {
  amber,
  blue,
  green,
  grey,
  ink,
  inkTinted,
  plain,
  red,
  sign,
  yellow,
  yellowBell,
} from './icons/tints';
import { colors } from './theme';

export * from './homeIcons';
export { OnboardingBackground } from './icons/OnboardingBackground';
export { createIconFromLibrary, createLanguageDependentIcon } from './icons/otherIcons';

export const AccessIcon = ink(mdiDoorOpen);
export const ArrowDown = ink(mdiChevronDown);
export const ArrowLeft = ink(mdiChevronLeft);
export const ArrowLeftBlack = ink(mdiArrowLeft);
export const ArrowLeftHeader = ink(mdiArrowLeft);
export const ArrowOnSquareExternal = ink(mdiOpenInNew);
export const ArrowUp = ink(mdiChevronUp);
export const Bell = plain(mdiBellOutline, grey);
export const BellYellow = yellowBell(mdiBell, mdiBellOutline);
export const BigCheck = plain(mdiCheckBold, green);
export const Bluetooth = ink(mdiBluetooth);
export const BuyTickets = inkTinted(mdiCartOutline, 'white');
export const CalendarDeactivated = ink(mdiCalendarRemoveOutline);
export const CalendarExpiryWarning = plain(mdiCalendarAlert, amber);
export const Car = ink(mdiCar);
export const CaretRight = plain(mdiMenuRight, grey);
export const CheckCircle = plain(mdiCheckCircleOutline, grey);
export const CheckedGreen = sign(mdiCheckboxMarkedCircle, green);
export const CheckYellow = sign(mdiCheckCircle, yellow, colors.darkBlue);
export const ChevronRight = plain(mdiChevronRight, grey);
export const CircularCheck = sign(mdiCheckCircle, green);
export const Clear = plain(mdiCloseCircle, grey);
export const Clock = plain(mdiClockOutline, grey);
export const Disruption = plain(mdiAlert, red);
export const Disturbance = sign(mdiAlertOctagon, red);
export const Edit = ink(mdiSquareEditOutline);
export const FAQ = ink(mdiFrequentlyAskedQuestions);
export const Feedback = ink(mdiMessageDraw);
export const FilterOptions = inkTinted(mdiFilterVariant, 'white');
export const FollowActive = yellowBell(mdiBellRing, mdiBellRingOutline);
export const FollowInactive = plain(mdiBellOutline, grey);
export const FollowRide = ink(mdiBusMarker);
export const Full = plain(mdiAccountMultiplePlus, red);
export const GrayUnchecked = plain(mdiCircleOutline, grey);
export const GreenChecked = sign(mdiCheckboxMarked, green);
export const Haltepaal = plain(mdiSignPole, grey);
export const History = ink(mdiHistory);
export const InfoBlue = sign(mdiInformation, blue);
export const InfoGray = plain(mdiInformationOutline, grey);
export const LineBadgeHistory = plain(mdiHistory, grey);
export const LinesChanged = ink(mdiTransitConnectionVariant);
export const LocationChanged = ink(mdiMapMarkerDistance);
export const LocationMarker = ink(mdiMapMarker);
export const LocationTargetCentered = plain(mdiCrosshairsGps, blue);
export const Mail = ink(mdiEmailOutline);
export const ManyAvailable = plain(mdiAccount, green);
export const Moon = plain(mdiWeatherNight, grey);
export const NoGPS = inkTinted(mdiCrosshairsOff, 'neutral300');
export const OnlyStanding = plain(mdiAccountGroup, amber);
export const Options = ink(mdiDotsHorizontal);
export const PartlyCloudy = plain(mdiWeatherPartlyCloudy, grey);
export const PaymentCard = ink(mdiCreditCardOutline);
export const PersonalisedNotifications = ink(mdiBellCogOutline);
export const Phone = inkTinted(mdiPhone, 'white');
export const Pin = ink(mdiPinOutline);
export const QR = inkTinted(mdiQrcode, 'neutral250');
export const QUVA = createIcon(quva.square);
export const QUVARounded = createIcon(quva.round);
export const Ravelo = createIcon(ravelo.square);
export const RaveloRounded = createIcon(ravelo.round);
export const Recurring = plain(mdiCalendarSyncOutline, grey);
export const Replay = plain(mdiReplay, grey);
export const RouteChanged = ink(mdiDirectionsFork);
export const RoutePlanner = plain(mdiMapMarkerPath, grey);
export const Search = ink(mdiMagnify);
export const SelectedCheckmark = sign(mdiCheckDecagram, blue);
export const Share = plain(mdiExportVariant, grey);
export const ShareProduct = plain(mdiAccountArrowRightOutline, grey);
export const SmallCheck = plain(mdiCheckBold, green);
export const SomeAvailable = plain(mdiAccountMultiple, green);
export const SignalBad = plain(mdiSignalCellular1, red);
export const SignalBest = plain(mdiSignalCellular3, green);
export const SignalLost = plain(mdiSignalOff, grey);
export const SignalMedium = plain(mdiSignalCellular2, amber);
export const StopNameChanged = ink(mdiSignText);
export const Storing = plain(mdiAlert, red);
export const StoringFuture = plain(mdiAlertOutline, grey);
export const Switch = ink(mdiSwapVertical);
export const Tag = plain(mdiTagOutline, grey);
export const ThumbDown = plain(mdiThumbDownOutline, grey);
export const ThumbsDownBlack = ink(mdiThumbDown);
export const ThumbsDownRed = plain(mdiThumbDown, red);
export const ThumbsUpBlack = ink(mdiThumbUp);
export const ThumbsUpGreen = plain(mdiThumbUp, green);
export const ThumbUp = plain(mdiThumbUpOutline, grey);
export const TicketGeneral = plain(mdiTicketOutline, grey);
export const TicketHolder = ink(mdiCardAccountDetailsOutline);
export const TicketOptions = inkTinted(mdiDotsVertical, 'white');
export const TicketPrice = ink(mdiCurrencyEur);
export const TicketReceived = inkTinted(mdiTicketAccount, 'white');
export const TimetableChanged = plain(mdiCalendarClock, blue);
export const Travellers = ink(mdiAccountMultipleOutline);
export const UncheckedGray = plain(mdiCheckboxBlankOutline, grey);
export const ValidFrom = ink(mdiClockStart);
export const ValidUntil = ink(mdiClockEnd);
export const Vergrootglas = plain(mdiMagnify, grey);
export const VerticalDots = inkTinted(mdiDotsVertical, 'white');
export const Voucher = plain(mdiTicketPercent, grey);
export const Walk = plain(mdiWalk, grey);
export const WOV = createIcon(wov.square);
export const WOVRounded = createIcon(wov.round);
export const ZappelIcon = createIcon(zappel.round);
export const ZERL = createIcon(zerl.square);
export const ZERLRounded = createIcon(zerl.round);
