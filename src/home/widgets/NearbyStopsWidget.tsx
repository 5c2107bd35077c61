import { useEffect } from 'react';
import { openSettings } from '@/device/permissions';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { usePermissionPages } from '@/navigation/usePermissionPages';
import { useNearbyStopGroupWithPassages } from '@/search/useNearbyStops';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { useHomeScreenRefresh } from '@/shared/HomeScreenContext';
import { WidgetStyles } from '@/shared/WidgetStyles';
import { StopCard } from '@/signs/StopCard';
import { StopSkeleton } from '@/signs/StopSkeleton';
import { useOpenStop } from '@/signs/useOpenStop';
import { isLocationConsentGiven } from '@/store/consents';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import type { WidgetConfig } from '@/widgets/widgetTypes';
import { CardCarousel, useIsCarousel } from './WidgetCards';
import { WidgetTitle } from './WidgetTitle';

interface Props {
  config: WidgetConfig;
  /** Without a login the widget has no settings. */
  isLoggedIn?: boolean;
}

const MAX_STOPS = 2;

/** Why the traveller's position isn't available, and the button that helps; undefined if it is. */
const useObstacle = () => {
  const { openPermissions, openConsents } = usePermissionPages();
  const areServicesOn = useAppSelector(preferencesSelectors.getIsLocationEnabled);
  const hasPermission = useAppSelector(preferencesSelectors.hasLocationPermission);
  const hasConsent = useAppSelector(isLocationConsentGiven);
  if (!areServicesOn) {
    return {
      text: t('widget_nearby_stops_location_off'),
      buttonText: t('widget_nearby_stops_turn_on_location_button'),
      onPress: () => void openSettings('location'),
    };
  }
  if (hasPermission && hasConsent) return undefined;
  return {
    text: t('widget_nearby_stops_permission'),
    buttonText: t('widget_nearby_stops_settings_button'),
    onPress: hasConsent ? openPermissions : openConsents,
  };
};

type Found = ReturnType<typeof useNearbyStopGroupWithPassages>;

const Stops = ({ config, found }: { config: WidgetConfig; found: Found }) => {
  const openStop = useOpenStop();
  const showPassages = useAppSelector(isFeatureEnabled('home_widget_passages'));
  const stops = (found.data ?? [])
    .map(({ stop }) => stop)
    .filter(isPresent)
    .slice(0, MAX_STOPS);
  const isCarousel = useIsCarousel(config.visualisation, stops.length);
  const cards = stops.map(stop => (
    <StopCard
      key={stop.id}
      stop={stop}
      onPress={openStop}
      showPassages={showPassages}
      showAsWidget
      showDistance
      showFavorite={false}
      showState={false}
      showInCarousel={config.visualisation === 'CAROUSEL'}
      bottomMargin={0}
    />
  ));
  if (!isCarousel) return cards;
  return <CardCarousel position="acc_favorite_stop_widget_horizontal_carousel_index">{cards}</CardCarousel>;
};

const Around = ({ config, found }: { config: WidgetConfig; found: Found }) => {
  const { data, loading, error, hasLocationError, fetch } = found;
  if (loading && !data) return <StopSkeleton style={{ marginBottom: 0 }} />;
  if (hasLocationError || error) {
    const text = t(hasLocationError ? 'error_no_location_found' : 'error_description_unknown');
    return <FavoritesErrorState bottomMargin={0} text={text} onPress={() => void fetch()} />;
  }
  if (!data?.length) return <FavoritesErrorState bottomMargin={0} text={t('widget_nearby_stops_no_stops')} />;
  return <Stops config={config} found={found} />;
};

/** The stops nearest to the traveller, updated while the screen is visible. */
export const NearbyStopsWidget = ({ config, isLoggedIn = true }: Props) => {
  const navigate = useNavigate();
  const found = useNearbyStopGroupWithPassages('NEARBY_STOPS_WIDGET');
  const obstacle = useObstacle();
  const isLookedAt = useIsLookedAt();
  const { fetch, startAutoUpdate, stopAutoUpdate } = found;

  useEffect(() => {
    void fetch();
  }, [fetch]);
  useHomeScreenRefresh(() => void fetch());
  useEffect(() => {
    if (!isLookedAt) return;
    startAutoUpdate();
    return stopAutoUpdate;
  }, [isLookedAt, startAutoUpdate, stopAutoUpdate]);

  return (
    <WidgetStyles.Container>
      <WidgetTitle
        type="NEARBY_STOPS_WIDGET"
        title={t('widget_nearby_stops_title')}
        showAllHint={t('acc_nearby_stops_widget_show_all')}
        showAllText={found.data?.length ? t('widget_show_all_no_amount_label') : undefined}
        showAll={() =>
          navigate(Stacks.SEARCH, { screen: Screens.SEARCH, params: { openNearbyStopsPanel: true } })
        }
        openSettings={
          isLoggedIn ? () => navigate(Screens.NEARBY_STOPS_WIDGET_SETTINGS, { config }) : undefined
        }
      />
      {obstacle ? (
        <FavoritesErrorState bottomMargin={0} {...obstacle} showIcon={false} />
      ) : (
        <Around config={config} found={found} />
      )}
    </WidgetStyles.Container>
  );
};
