import { Screens } from '@/navigation/routeNames';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const options = {
  ...withoutHeader(Screens.ROUTEPLANNER, Screens.ROUTEPLANNER_AUTO_SUGGEST),
  [Screens.ROUTE_STEP]: { gestureEnabled: false },
};

export const RouteplannerStackNavigator = () => (
  <Stack id="planner" first={Screens.ROUTEPLANNER} options={options} />
);
