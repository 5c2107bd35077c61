import {
  mdiAccessPointOff,
  mdiAccount,
  mdiAccountGroup,
  mdiAccountMultiple,
  mdiAccountMultiplePlus,
  mdiAlertCircle,
  mdiBicycle,
  mdiBus,
  mdiBusClock,
  mdiBusSide,
  mdiBusStop,
  mdiCalendarMonthOutline,
  mdiCheck,
  mdiChevronDown,
  mdiChevronRight,
  mdiChevronUp,
  mdiClose,
  mdiCloseCircle,
  mdiCogOutline,
  mdiCrosshairs,
  mdiHeart,
  mdiHeartCircle,
  mdiHeartOutline,
  mdiHumanWheelchair,
  mdiHumanWhiteCane,
  mdiMinusCircle,
  mdiNavigationVariantOutline,
  mdiPlusCircle,
  mdiRefresh,
  mdiSubwayVariant,
  mdiSwapHorizontalCircle,
  mdiTrain,
  mdiTram,
  mdiWheelchairAccessibility,
} from './glyphs';
import { tramSide } from './icons/tramSide';
import { amber, blue, crowd, green, grey, ink, inkTinted, plain, red, sign } from './icons/tints';
import { colors } from './theme';

export {
  createIcon,
  getIconScale,
  getSizeFromIconProps,
  type Drawing,
  type Icon,
  type IconProps,
} from './icons/createIcon';

// Icons for a stop's departures, which are part of the first script. All others are in `moreIcons` and are loaded
// later.

export const AddedStop = plain(mdiBusStop, green);
export const ArrowRight = ink(mdiChevronRight);
export const Bicycle = plain(mdiBicycle, grey);
export const Bus = ink(mdiBus);
export const BusCrowdedness = ink(mdiBusSide, '0 5.5 24 24');
export const Calendar = ink(mdiCalendarMonthOutline);
export const ChangedStop = plain(mdiBusStop, blue);
export const ChevronDown = plain(mdiChevronDown, grey);
export const ChevronUp = plain(mdiChevronUp, grey);
export const Close = ink(mdiClose);
export const CrowdednessBusy = crowd(mdiAccountGroup, amber, '-0.5 3.6 25 18.3');
export const CrowdednessLow = crowd(mdiAccount, green, '3 3 18 18');
export const CrowdednessMax = crowd(mdiAccountMultiplePlus, red, '-0.5 4.4 25 15.3');
export const CrowdednessModerate = crowd(mdiAccountMultiple, green, '1 2.5 22 17.9');
export const DefaultStop = ink(mdiBusStop);
export const ExpiryWarning = sign(mdiAlertCircle, colors.statusWarning, colors.darkBlue);
export const Favorite = ink(mdiHeart);
export const FavoriteStop = sign(mdiHeartCircle, red);
export const Gear = plain(mdiCogOutline, grey);
export const GreenCheck = plain(mdiCheck, green);
export const LineBadgeChanged = sign(mdiSwapHorizontalCircle, blue);
export const LineBadgeFavorite = sign(mdiHeartCircle, red);
export const LineBadgeNew = sign(mdiPlusCircle, green);
export const LineBadgeNotServed = sign(mdiCloseCircle, red);
export const LineBadgeRemoved = sign(mdiMinusCircle, red);
export const LocationArrow = plain(mdiNavigationVariantOutline, grey);
export const LocationTarget = plain(mdiCrosshairs, grey);
export const NoFavorite = ink(mdiHeartOutline);
export const NoRealtime = plain(mdiAccessPointOff, grey);
export const NotServedStop = plain(mdiBusStop, red);
export const RaveloNotificationIcon = plain(mdiBusClock, grey);
export const Refresh = inkTinted(mdiRefresh, 'white');
export const RemovedStop = plain(mdiBusStop, grey);
export const Subway = ink(mdiSubwayVariant);
export const Train = ink(mdiTrain);
export const Tram = ink(mdiTram);
export const TramCrowdedness = ink(tramSide, '0 5.5 24 24');
export const VisuallyImpairedChanged = plain(mdiHumanWhiteCane, blue);
export const WheelchairAssistanceChanged = plain(mdiHumanWheelchair, blue);
export const WheelchairChanged = plain(mdiWheelchairAccessibility, blue);
