interface State {
  loading: boolean;
  error: boolean;
  /** Undefined until the account's list has been received. */
  lastSyncedAt?: number;
  data?: unknown[];
}

/** What to show on the home screen of a signed-in traveller. */
export const homeContentOf = ({
  loading,
  error,
  lastSyncedAt,
  data,
}: State): 'skeletons' | 'error' | 'widgets' | 'empty' => {
  if (loading || (lastSyncedAt === undefined && !error)) return 'skeletons';
  if (data?.length) return 'widgets';
  return error && !data ? 'error' : 'empty';
};
