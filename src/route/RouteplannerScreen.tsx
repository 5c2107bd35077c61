import { Suspense, useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { MessageBanner } from '@/announcements/MessageBanner';
import type { RouteResult } from '@/backend/graphqlOperations';
import { PANEL } from '@/map/edgesBesidePanel';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { useParamsAbove } from '@/navigation/useParamsAbove';
import { Screens } from '@/navigation/routeNames';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { LocationModal } from '@/shared/LocationModal';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { UnderPanel } from '@/shared/PanelContext';
import { useIsWide } from '@/shared/useIsWide';
import { useAppSelector } from '@/store/hooks';
import { ActiveRouteBanner } from './guidance/ActiveRouteBanner';
import { usePlanner } from './planner/usePlanner';
import { RecentsFavorites } from './lists/RecentsFavorites';
import { RouteplannerHeader } from './header/RouteplannerHeader';
import { RouteResults } from './results/RouteResults';
import { getActiveRoute } from './store';
import type { RouteplannerInputType } from './types';

const PlannerMap = lazyWithRetry(async () => (await import('./map/PlannerMap')).PlannerMap);

interface Props extends ScreenProps<'ROUTE_OVERVIEW'> {
  /** The list of favorites; passed in, since its room imports this one. */
  Favorites: ComponentType;
}

/** The route planner. Searches as soon as both places are known. */
export const RouteplannerScreen = ({ route, Favorites }: Props) => {
  const navigate = useNavigate();
  const planner = usePlanner(route.params);
  const { departure, arrival, params, setParams } = planner;
  const hasActiveRoute = useAppSelector(state => getActiveRoute(state) !== undefined);
  const isWide = useIsWide();
  const [highlighted, setHighlighted] = useState<RouteResult>();
  const opened = useParamsAbove(Screens.ROUTE)?.route;
  const [bannersHeight, setBannersHeight] = useState(0);

  const openSuggestions = (currentInputType: RouteplannerInputType) =>
    navigate(Screens.ROUTEPLANNER_AUTO_SUGGEST, {
      currentInputType,
      onSuggestionSelected: place => planner.choose(currentInputType, place),
    });

  return (
    <NonCenteredSceneContainer style={isWide && { flexDirection: 'row' }}>
      <UnderPanel style={isWide ? { width: PANEL } : { flex: 1 }}>
        <RouteplannerHeader
          departure={departure}
          arrival={arrival}
          onPress={openSuggestions}
          onClear={planner.clear}
          onSwitch={planner.swap}
        />
        <View style={{ flex: 1, marginBottom: bannersHeight }}>
          {planner.isComplete ? (
            <RouteResults
              departureInputState={departure}
              arrivalInputState={arrival}
              routeSearchParams={params}
              setRouteSearchParams={setParams}
              onHighlight={isWide ? setHighlighted : undefined}
            />
          ) : (
            <RecentsFavorites
              onRecentOrFavoriteLocationSelected={planner.chooseFromList}
              onRecentRouteSelected={planner.enterRecentRoute}
              currentInputType={planner.nextField}
              Favorites={Favorites}
            />
          )}
        </View>
        <AbsoluteBannerContainer onHeightChanged={setBannersHeight}>
          {!hasActiveRoute && <MessageBanner tab="routeplanner" />}
          <ActiveRouteBanner />
        </AbsoluteBannerContainer>
      </UnderPanel>
      {isWide && (
        <View style={{ flex: 1 }}>
          <Suspense fallback={null}>
            <PlannerMap route={opened ?? (planner.isComplete ? highlighted : undefined)} />
          </Suspense>
        </View>
      )}
      <LocationModal
        isVisible={planner.isLocationAsked}
        onCloseLocationModal={planner.stopAskingForLocation}
        onLocationOk={planner.stopAskingForLocation}
      />
    </NonCenteredSceneContainer>
  );
};
