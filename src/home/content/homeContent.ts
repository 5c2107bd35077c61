interface State {
  loading: boolean;
  error: boolean;
  /** Absent until the account's own list has been here. */
  lastSyncedAt?: number;
  data?: unknown[];
}

/** What the home screen of an account shows. */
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
