import type { DocumentNode, OperationVariables } from '@apollo/client/core';
import { useCallback, useEffect, useState } from 'react';
import { useAppState } from '@/device/useAppState';
import { createPoll, type PollAnswer, type PollOptions } from './polling/poll';

/**
 * Fetches a query again and again, past the cache, from `refresh` until `stopAutoRefresh` or until the app leaves
 * the foreground. When that is belongs to the screen, which knows whether it is looked at.
 */
export const useAutoRefreshableQuery = <Data, Variables extends OperationVariables = OperationVariables>(
  query: DocumentNode,
  options: PollOptions,
  /** What is known before the first fetch. */
  getFirst?: () => Data | undefined,
) => {
  const appState = useAppState();
  const optionsText = JSON.stringify(options);
  const [answer, setAnswer] = useState<PollAnswer<Data>>(() => ({
    loading: !options.skip,
    data: getFirst?.(),
  }));
  const [poll] = useState(() => createPoll<Data, Variables>(query, options, setAnswer));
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
