import { Suspense } from 'react';
import { View } from 'react-native';
import { Screens, Stacks, type ScreenName, type StackName } from '@/navigation/routeNames';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { useAfterMap } from '@/shared/startOrder';
import { Stack } from './Stack';

/** The first screen of each sheet, whose close button closes the whole sheet. */
export const sheets: Partial<Record<StackName, ScreenName>> = {
  [Stacks.STOP_MODAL]: Screens.STOP_MODAL,
  [Stacks.LINE_MODAL]: Screens.LINE_MODAL,
  [Stacks.LINES_MODAL]: Screens.LINES_MODAL,
  [Stacks.RIDE_MODAL]: Screens.RIDE_MODAL,
  [Stacks.DETOUR_V2_MODAL]: Screens.DETOUR_V2_MODAL,
  [Stacks.FAQ_ANSWER_MODAL]: Screens.FAQ_ANSWER_MODAL,
  [Stacks.SCAN_VEHICLES_MODAL]: Screens.SCAN_VEHICLES,
  [Stacks.FAVORITE_LOCATION_FORM]: Screens.FAVORITE_LOCATION_FORM,
  [Stacks.FAVORITE_ROUTE_FORM]: Screens.FAVORITE_ROUTE_FORM,
  [Stacks.FAVORITE_STOPS_WIDGET_SETTINGS]: Screens.FAVORITE_STOPS_WIDGET_SETTINGS,
  [Stacks.FAVORITE_LINES_WIDGET_SETTINGS]: Screens.FAVORITE_LINES_WIDGET_SETTINGS,
  [Stacks.FAVORITE_LOCATIONS_WIDGET_SETTINGS]: Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS,
  [Stacks.FAVORITE_ROUTES_WIDGET_SETTINGS]: Screens.FAVORITE_ROUTES_WIDGET_SETTINGS,
  [Stacks.NEARBY_STOPS_WIDGET_SETTINGS]: Screens.NEARBY_STOPS_WIDGET_SETTINGS,
};

const options = Object.fromEntries(
  Object.values(sheets).map(name => [name, { headerLeft: () => <CloseModalButton /> }]),
);

const ConnectionBanner = lazyWithRetry(
  async () => (await import('./tabBar/ConnectionBanner')).ConnectionBanner,
);

/** Loaded later, since it needs the animation library. */
const Connection = () =>
  useAfterMap() && (
    <Suspense fallback={null}>
      <ConnectionBanner takesRoom bottom={0} />
    </Suspense>
  );

/** The stack inside a sheet above the tabs. Opens the sheet's first screen unless another one is given. */
export const ModalNavigator = ({ route }: { route: { name: string } }) => (
  <>
    {/* The browser's stack fills its container, so the banner needs its own space below. */}
    <View style={{ flex: 1 }}>
      <Stack id="sheet" first={sheets[route.name as StackName]!} options={options} />
    </View>
    <Connection />
  </>
);
