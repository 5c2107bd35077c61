import { Suspense } from 'react';
import { Screens } from '@/navigation/routeNames';
import { useAfterFirstScreen } from '@/shared/startOrder';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { detailScreens, gateScreens, widgetSettingsScreens } from './details';
import { screen } from './lazyScreen';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const withWidgets = [Screens.HOME, Screens.EDIT_HOMESCREEN, ...widgetSettingsScreens];
const others = [
  Screens.FAVORITE_STOPS,
  Screens.FAVORITE_LINES,
  Screens.FAVORITE_LOCATIONS,
  Screens.FAVORITE_ROUTES,
  ...gateScreens,
  ...detailScreens,
  Screens.ROUTE,
  Screens.MESSAGE_DETAIL,
];
const next = [Screens.LINE_MODAL, Screens.RIDE_MODAL, Screens.EDIT_HOMESCREEN, Screens.ADD_FAVORITE];
const options = {
  ...withoutHeader(Screens.HOME, Screens.FAVORITES, ...gateScreens),
  [Screens.ROUTE]: { gestureEnabled: false },
};

const PostBootPopups = screen(async () => (await import('@/home/PostBootPopups')).PostBootPopups);

/** Mounted later, so that the departures load first. */
const Greetings = () =>
  useAfterFirstScreen() && (
    <Suspense fallback={null}>
      <PostBootPopups />
    </Suspense>
  );

export const HomeStackNavigator = () => {
  const hasWidgets = useAppSelector(isFeatureEnabled('home_widgets'));
  const first = hasWidgets ? withWidgets : [Screens.FAVORITES];
  return (
    <>
      <Stack names={[...first, ...others]} options={options} next={next} />
      <Greetings />
    </>
  );
};
