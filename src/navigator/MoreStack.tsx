import { Screens } from '@/navigation/routeNames';
import { detailScreens, gateScreens } from './details';
import { Preview } from './preview';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const names = [
  Screens.MORE_SCREEN,
  Screens.INBOX,
  Screens.PERMISSIONS,
  Screens.DEVICE_CONSENTS,
  Screens.ACCOUNT_CONSENTS,
  Screens.CONSENTS_SETTINGS,
  Screens.SCAN_VEHICLES,
  Screens.BLUETOOTH,
  Screens.TRIP_CONTEXT_DEBUG,
  Screens.FAVORITE_STOPS,
  Screens.FAVORITE_LINES,
  Screens.FAVORITE_LOCATIONS,
  Screens.FAVORITE_ROUTES,
  ...gateScreens,
  ...detailScreens,
  Screens.MESSAGE_DETAIL,
];
const options = withoutHeader(...gateScreens);

export const MoreStack = () => <Stack names={names} options={options} preview={Preview} />;
