import type { OperationVariables, TypedDocumentNode } from '@apollo/client/core';
import { useCallback, useEffect, useState } from 'react';
import { useAppState } from '@/device/useAppState';
import { createPoll, type PollAnswer, type PollOptions } from './polling/poll';

/**
 * Polls a query, without the cache, from `refresh` until `stopAutoRefresh` or until the app is in the background. The
 * screen decides when, since it knows whether it is visible.
 */
export const useAutoRefreshableQuery = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: PollOptions,
  /** Data to show before the first fetch. */
  getFirst?: () => Data | undefined,
) => {
  const appState = useAppState();
  const optionsText = JSON.stringify(options);
  const [answer, setAnswer] = useState<PollAnswer<Data>>(() => ({
    loading: !options.skip,
    data: getFirst?.(),
  }));
  const [poll] = useState(() => createPoll(query, options, setAnswer));
  useEffect(() => poll.configure(options));
  useEffect(() => poll.stop, [poll]);

  const refresh = useCallback(
    (...request: Parameters<typeof poll.refresh>) => poll.refresh(...request),
    // A new function makes the screen's effects run again when the app comes back or the options change.
    // oxlint-disable-next-line react/memo-dependencies, react-hooks/exhaustive-deps
    [poll, appState, optionsText],
  );
  const { loading, error, data, date } = answer;
  return { refresh, stopAutoRefresh: poll.stop, loading, error, data, date };
};
