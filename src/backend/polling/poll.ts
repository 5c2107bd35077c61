import type { OperationVariables, TypedDocumentNode } from '@apollo/client/core';
import { LayoutAnimation } from 'react-native';
import { getAppState } from '@/device/appState';
import { createLogger } from '@/utils/logger';
import { getApolloClient } from '../apollo';
import { nameOf } from '../gql';

const logger = createLogger('useAutoRefreshableQuery');

export interface PollOptions {
  /** In milliseconds, from the end of one fetch to the start of the next. */
  updateInterval: number;
  /** The `input.fetchReason` of automatic fetches. */
  refetchReason?: string;
  /** Further fields of `input` that change with each automatic fetch, such as the current time. */
  renewInput?: () => object;
  skip?: boolean;
  /** Animates the layout when new data is shown. */
  withLayoutAnimations?: boolean;
  onFetchSuccess?: () => void;
}

export interface PollAnswer<Data> {
  loading: boolean;
  /** Why the last fetch failed. Earlier data stays: old times are better than none. */
  error?: Error;
  data?: Data;
  /** When the data was received. */
  date?: Date;
}

interface RefreshOptions<Data> {
  /** A request that was already sent; replaces the first fetch. */
  answer?: Promise<Data>;
  /** Removes the shown data before fetching. */
  clearData?: boolean;
  /** Waits for one interval before the first fetch. */
  skipFirst?: boolean;
  /** An automatic fetch: while it runs, a shown error stays. */
  isRepeated?: boolean;
}

const renew = <Variables extends OperationVariables>(
  variables: Variables,
  { refetchReason, renewInput }: PollOptions,
) => {
  const { input } = variables;
  if (!input) return variables;
  const fetchReason = input.fetchReason && refetchReason;
  return { ...variables, input: { ...input, ...renewInput?.(), ...(fetchReason && { fetchReason }) } };
};

export const createPoll = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  initialOptions: PollOptions,
  show: (change: (answer: PollAnswer<Data>) => PollAnswer<Data>) => void,
) => {
  const name = nameOf(query);
  let options = initialOptions;
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Results of an earlier run are ignored.
  let run = 0;

  const stop = () => {
    if (timer) logger.debug(name, '- Clearing auto refresh timeout');
    clearTimeout(timer);
    timer = undefined;
    run += 1;
  };

  const scheduleAfter = (variables: Variables) => {
    const { updateInterval } = options;
    logger.debug(name, '- Schedule refresh in ', updateInterval, 'ms');
    timer = setTimeout(() => {
      timer = undefined;
      void refresh(renew(variables, options), { isRepeated: true });
    }, updateInterval);
  };

  const ask = async (variables: Variables) => {
    const { data } = await getApolloClient().query({ query, variables, fetchPolicy: 'no-cache' });
    return data;
  };

  const refresh = async (
    variables: Variables,
    { answer, clearData, skipFirst, isRepeated }: RefreshOptions<Data> = {},
  ) => {
    if (getAppState() !== 'active' || options.skip) return;
    stop();
    const thisRun = run;
    if (clearData) show(({ loading, error }) => ({ loading, error }));
    if (skipFirst) {
      logger.debug(name, '- Skipping first fetch...');
      show(answer => ({ ...answer, loading: false }));
      scheduleAfter(variables);
      return;
    }

    show(({ error, data, date }) => ({ loading: true, error: isRepeated ? error : undefined, data, date }));
    logger.debug(name, '- Fetching data...');
    const outcome = await (answer ?? ask(variables)).then(
      data => ({ data, date: new Date(), error: undefined }),
      (error: Error) => ({ error }),
    );
    if (run !== thisRun) return;

    const { withLayoutAnimations, onFetchSuccess } = options;
    const hasFailed = Boolean(outcome.error);
    if (withLayoutAnimations && !hasFailed) {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    }
    show(known => ({ ...known, loading: false, ...outcome }));
    if (!hasFailed) onFetchSuccess?.();
    if (run === thisRun) scheduleAfter(variables);
  };

  const configure = (given: PollOptions) => {
    options = given;
  };

  return { refresh, stop, configure };
};
