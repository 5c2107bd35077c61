import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useWidgetsQuery } from '@/backend/graphqlOperations';
import { useAfterMap } from '@/shared/startOrder';
import { useAppSelector } from '@/store/hooks';
import { getState } from '@/store/storeRef';
import { getWidgetsInput } from '@/widgets/getWidgetsInput';
import { widgetsSelectors } from '@/widgets/store';
import { syncWithServer } from '@/widgets/SyncEffect';
import { settle, widgetsToShow } from './shownWidgets';
import { useWidgetTypes } from './useWidgetTypes';

const { getLastSyncedAt, getWidgetConfigs } = widgetsSelectors;

/** What the traveller has on the home screen, with what the server says of it. */
export const useWidgets = () => {
  const isLoggedIn = useLoggedIn();
  const configs = useAppSelector(getWidgetConfigs);
  const types = useWidgetTypes();
  const variables = useMemo(() => ({ input: getWidgetsInput(configs) }), [configs]);
  const {
    data,
    error,
    loading,
    refetch: ask,
  } = useWidgetsQuery({
    variables,
    skip: !isLoggedIn || !configs,
    notifyOnNetworkStatusChange: true,
  });
  const [isBusy, setBusy] = useState(false);
  const [hasSyncFailed, setSyncFailed] = useState(false);
  const answer = data?.widgets;

  // The list may have changed a moment ago: it is asked for as it is now.
  const askAnew = async () => {
    const current = getWidgetConfigs(getState());
    if (current) await ask({ input: getWidgetsInput(current) });
  };

  const known = useMemo(
    () => (configs && answer ? widgetsToShow(configs, answer, types) : undefined),
    [configs, answer, types],
  );
  // After the list was changed the phone shows what it knows from before, and asks for the rest.
  const isIncomplete = known?.some(({ result }) => !result) ?? false;
  const complete = useEffectEvent(askAnew);
  useEffect(() => {
    if (isIncomplete) complete().catch(() => undefined);
  }, [isIncomplete, configs]);

  const end = (hasFailed: boolean) => {
    setSyncFailed(hasFailed);
    setBusy(false);
  };
  const synchronise = () =>
    syncWithServer({ rethrowError: true })
      .then(() => {
        // Whatever came was no list.
        if (getLastSyncedAt(getState()) === undefined) throw new Error('The widgets are still unknown');
        return askAnew();
      })
      .then(
        () => end(false),
        () => end(true),
      );

  // A home screen that is known shows first, and hears of changes made elsewhere once there is time.
  const isTime = useAfterMap();
  const [isDue, setDue] = useState(false);
  if (isDue !== isLoggedIn && (!isLoggedIn || isTime || !answer)) {
    setDue(isLoggedIn);
    setBusy(isLoggedIn && !answer);
  }
  const begin = useEffectEvent(synchronise);
  useEffect(() => {
    if (isDue) void begin();
  }, [isDue]);

  const refetch = async () => {
    // Widgets that are there stay until newer ones have come.
    setBusy(!answer);
    if (hasSyncFailed) return synchronise();
    // What went wrong stands in the query's own error.
    await askAnew().catch(() => undefined);
    setBusy(false);
  };

  return {
    error: Boolean(error) || hasSyncFailed,
    loading: isLoggedIn && (isBusy || (loading && !answer)),
    /** Nothing as long as the server has not answered. */
    data: useMemo(
      () => known && settle(known, { isLoading: loading, hasFailed: Boolean(error) }),
      [known, loading, error],
    ),
    skeletonData: configs,
    refetch,
  };
};
