import { useState } from 'react';
import { View } from 'react-native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { column } from '@/shared/styleUtil';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { widgetsSelectors } from '@/widgets/store';
import { EditButton } from '../header/EditButton';
import { homeContentOf } from './homeContent';
import { HomeScreenEmpty } from './HomeScreenEmpty';
import { getDefaultFavoriteLinesConfig, getDefaultFavoriteStopsConfig } from '../widgets/widgetConfigHelpers';
import { GenericWidget, GenericWidgetSkeleton, sizeOf } from '../widgets/GenericWidget';
import { useFirstIdle } from '@/shared/startOrder';
import { WidgetColumns } from './WidgetColumns';
import { useWidgetTrackEvent } from './useWidgetTrackEvent';
import { WidgetSuggestionBanners } from '../suggestions/WidgetSuggestionBanners';
import type { useWidgets } from '../widgets/useWidgets';

interface Props extends Omit<ReturnType<typeof useWidgets>, 'refetch'> {
  onRetry: () => void;
}

const Skeletons = ({ configs }: { configs: Props['skeletonData'] }) => {
  const [usual] = useState(() => [getDefaultFavoriteStopsConfig(), getDefaultFavoriteLinesConfig()]);
  const expected = configs?.length ? configs : usual;
  return (
    <WidgetColumns sizes={expected.map(config => sizeOf({ config }))}>
      {expected.map(config => (
        <GenericWidgetSkeleton key={config.id} config={config} />
      ))}
    </WidgetColumns>
  );
};

/** Renders nothing. A component of its own, so that its request for the profile waits until the app is idle. */
const DailyReport = ({ widgets }: { widgets: Props['data'] }) => {
  useWidgetTrackEvent(widgets);
  return null;
};

/** The widgets of a signed-in traveller. */
export const AccountHome = ({ data, skeletonData, loading, error, onRetry }: Props) => {
  const navigate = useNavigate();
  const lastSyncedAt = useAppSelector(widgetsSelectors.getLastSyncedAt);
  const isCalm = useFirstIdle();
  const shown = homeContentOf({ loading, error, lastSyncedAt, data });
  if (shown === 'skeletons') return <Skeletons configs={skeletonData} />;
  if (shown === 'error') {
    return (
      <View style={column}>
        <FavoritesErrorState bottomMargin={0} text={t('widget_error_description')} onPress={onRetry} />
      </View>
    );
  }
  return (
    <>
      {isCalm && <DailyReport widgets={data} />}
      <WidgetColumns first={shown === 'widgets' && <WidgetSuggestionBanners />} sizes={data?.map(sizeOf)}>
        {(data ?? []).map(({ config, result }) => (
          <GenericWidget key={config.id} config={config} result={result} mayLoad={isCalm} />
        ))}
      </WidgetColumns>
      {shown === 'widgets' ? (
        <EditButton onPress={() => navigate(Screens.EDIT_HOMESCREEN)} />
      ) : (
        <HomeScreenEmpty />
      )}
    </>
  );
};
