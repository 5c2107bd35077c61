import { useUpdateProfileMutation, type UpdateProfileInput } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';

/** Notes on the traveller's account that something is done. The answer reaches the cache, where the purchase looks. */
export const useSavePreference = () => {
  const { data, refetch } = useProfile();
  const [update, { loading }] = useUpdateProfileMutation();

  const save = async (done: string, names?: Pick<UpdateProfileInput, 'givenName' | 'familyName'>) => {
    // The list replaces the one on the server: nothing that stands there may be missing.
    const profile = data?.profile ?? (await refetch()).data.profile;
    if (!profile) throw new Error('There is no profile to change');
    const held = (profile.preferences ?? []).map(({ key, value }) => ({ key, value }));
    await update({
      variables: { input: { ...names, preferences: [...held, { key: done, value: 'true' }] } },
    });
  };

  return { save, isSaving: loading, person: data?.profile?.person };
};
