import { useCallback, useMemo, useState } from 'react';
import { ScrollView } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { useLeaveOnLogout } from '@/account/useLeaveOnLogout';
import { useProductHistoryQuery, type ProductUsageYear } from '@/backend/graphqlOperations';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { BottomFloater, FLOATER_HEIGHT } from '@/shared/BottomFloater';
import { RefreshControlAsync } from '@/shared/RefreshControlAsync';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { useHiddenTabBar } from '@/shared/useHiddenTabBar';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { Help } from './help/Help';
import { HistoryHeader } from './list/HistoryHeader';
import { HistoryList } from './list/HistoryList';
import { applyFilter, isFilterActive, type TicketHistoryFilter } from './list/productsHistoryHelpers';

/** All earlier tickets. Selected ones can be exported. */
export const ProductsHistoryScreen = ({ navigation }: ScreenProps<'ProductsHistory'>) => {
  const navigate = useNavigate();
  const theme = useTheme();
  const isLoggedIn = useLoggedIn();
  useLeaveOnLogout(navigation.goBack);
  const hasSeenHelp = useAppSelector(preferencesSelectors.hasSeenTicketHistoryHelp);
  const [filter, setFilter] = useState<TicketHistoryFilter>({});
  const [selected, setSelected] = useState<string[]>([]);
  const { data, loading, error, refetch } = useProductHistoryQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !isLoggedIn,
  });
  const history = data?.productHistory;
  const shown = useMemo(() => history && applyFilter(history, filter), [history, filter]);

  const selectNothing = useCallback(() => setSelected([]), []);
  const isSelecting = selected.length > 0;
  useHiddenTabBar(isSelecting, selectNothing);

  const select = useCallback(
    (ids: string[], isWanted: boolean) =>
      setSelected(before => {
        const others = before.filter(id => !ids.includes(id));
        return isWanted ? [...before, ...ids.filter(id => !before.includes(id))] : others;
      }),
    [],
  );
  const applyNewFilter = useCallback((changed: TicketHistoryFilter) => {
    setFilter(changed);
    setSelected([]);
  }, []);
  const showUsage = useCallback(
    (usage: ProductUsageYear[]) => navigate(Screens.PRODUCTS_HISTORY_USAGE, { usage }),
    [navigate],
  );

  // The list shows the error.
  const refresh = () => refetch().catch(() => undefined);
  const openExport = () => {
    void logEvent('PRESS_TICKET_HISTORY_DOWNLOAD_PDF');
    navigate(Screens.PRODUCTS_HISTORY_PDF, { productIds: selected });
  };

  return (
    <NonCenteredSceneContainer>
      <HistoryHeader
        filter={filter}
        onFilterUpdate={applyNewFilter}
        onFilterPress={
          history
            ? () =>
                navigate(Screens.PRODUCTS_HISTORY_FILTER, {
                  filter,
                  data: history,
                  setFilter: applyNewFilter,
                })
            : undefined
        }
        onBack={() => navigation.goBack()}
        isSilent={!hasSeenHelp}
      />
      <ScrollView
        contentContainerStyle={[
          columnWith(24),
          { paddingTop: 8, paddingBottom: 24 + (isSelecting ? FLOATER_HEIGHT : 0) },
        ]}
        refreshControl={
          <RefreshControlAsync
            onRefresh={refresh}
            title={t('pull_to_refresh')}
            titleColor={theme.refreshControl.text}
            tintColor={theme.refreshControl.text}
          />
        }
      >
        <HistoryList
          years={shown}
          isLoading={loading || !isLoggedIn}
          hasFailed={Boolean(error)}
          isFilterEnabled={isFilterActive(filter)}
          selected={selected}
          onSelect={select}
          onShowUsage={showUsage}
          onRetry={() => void refresh()}
        />
      </ScrollView>
      <BottomFloater
        key="ticket-history-floater"
        visible={isSelecting}
        cancel={selectNothing}
        save={openExport}
        saveText={t('ticket_history_export_label', { amount: selected.length })}
      />
      <Help />
    </NonCenteredSceneContainer>
  );
};
