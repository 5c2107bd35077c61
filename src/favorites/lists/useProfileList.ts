import { useProfile } from '@/profile/useProfile';
import type { Source } from './listConfig';

export const useProfileList = <List extends 'lineGroups' | 'locations' | 'routes'>(list: List) => {
  const { data, loading, error, refetch } = useProfile();
  const items = data?.profile?.[list] ?? undefined;
  return {
    items,
    loading,
    hasFailed: Boolean(error),
    isReady: !loading,
    refresh: () => refetch().catch(() => undefined),
  } satisfies Source<unknown> as Source<NonNullable<typeof items>[number]>;
};
