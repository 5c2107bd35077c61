import { Suspense } from 'react';
import { Screens } from '@/navigation/routeNames';
import { useAfterFirstScreen } from '@/shared/startOrder';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { screen } from './lazyScreen';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

/** Screens that need the widgets, and the one in their place. */
const withWidgets = [
  Screens.HOME,
  Screens.EDIT_HOMESCREEN,
  Screens.FAVORITE_STOPS_WIDGET_SETTINGS,
  Screens.FAVORITE_LINES_WIDGET_SETTINGS,
  Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS,
  Screens.FAVORITE_ROUTES_WIDGET_SETTINGS,
  Screens.NEARBY_STOPS_WIDGET_SETTINGS,
];
const withoutWidgets = [Screens.FAVORITES];
const next = [Screens.LINE_MODAL, Screens.RIDE_MODAL, Screens.EDIT_HOMESCREEN, Screens.ADD_FAVORITE];
const options = {
  ...withoutHeader(Screens.HOME, Screens.FAVORITES, Screens.LEGAL_AGREEMENT, Screens.VERIFY_NAME),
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
  return (
    <>
      <Stack
        id="home"
        first={hasWidgets ? Screens.HOME : Screens.FAVORITES}
        without={hasWidgets ? withoutWidgets : withWidgets}
        options={options}
        next={next}
      />
      <Greetings />
    </>
  );
};
