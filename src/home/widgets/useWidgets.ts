import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useWidgetsQuery } from '@/backend/graphqlOperations';
import { useAfterMap } from '@/shared/startOrder';
import { useAppSelector } from '@/store/hooks';
import { getState } from '@/store/storeRef';
import { getWidgetsInput } from '@/widgets/getWidgetsInput';
import { widgetsSelectors } from '@/widgets/store';
import { syncWithServer } from '@/widgets/SyncEffect';
import { resolveMissing, widgetsToShow } from './shownWidgets';
import { useWidgetTypes } from './useWidgetTypes';

const { getLastSyncedAt, getWidgetConfigs } = widgetsSelectors;

/** The traveller's widgets with the server's data. */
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

  // Uses the current list of widgets, which may just have changed.
  const askAnew = async () => {
    const current = getWidgetConfigs(getState());
    if (current) await ask({ input: getWidgetsInput(current) });
  };

  const known = useMemo(
    () => (configs && answer ? widgetsToShow(configs, answer, types) : undefined),
    [configs, answer, types],
  );
  // After a change of the list, known widgets are shown at once and the missing ones are requested.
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
        // Without the account's list there is nothing to show.
        if (getLastSyncedAt(getState()) === undefined) throw new Error('The widgets are still unknown');
        return askAnew();
      })
      .then(
        () => end(false),
        () => end(true),
      );

  // A known home screen is shown first, and checked for changes on other phones later.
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
    // Old data stays until new data has arrived.
    setBusy(!answer);
    if (hasSyncFailed) return synchronise();
    // The error is in the query's result.
    await askAnew().catch(() => undefined);
    setBusy(false);
  };

  const answeredOrFailed = error ? 'failed' : 'answered';
  const state = loading ? 'loading' : answeredOrFailed;
  return {
    error: Boolean(error) || hasSyncFailed,
    loading: isLoggedIn && (isBusy || (loading && !answer)),
    /** Undefined until the server has answered. */
    data: useMemo(() => known && resolveMissing(known, state), [known, state]),
    skeletonData: configs,
    refetch,
  };
};
