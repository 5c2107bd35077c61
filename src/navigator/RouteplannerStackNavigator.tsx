import { Screens } from '@/navigation/routeNames';
import { detailScreens } from './details';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const names = [
  Screens.ROUTEPLANNER,
  Screens.ROUTEPLANNER_AUTO_SUGGEST,
  Screens.ROUTE,
  Screens.ROUTE_STEP,
  ...detailScreens,
  Screens.MESSAGE_DETAIL,
];
const options = {
  ...withoutHeader(Screens.ROUTEPLANNER, Screens.ROUTEPLANNER_AUTO_SUGGEST),
  [Screens.ROUTE_STEP]: { gestureEnabled: false },
};

export const RouteplannerStackNavigator = () => <Stack names={names} options={options} />;
