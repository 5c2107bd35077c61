import { useState } from 'react';
import { useUpdateProfileMutation, type UpdateProfileInput } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';

/** Stores in the profile that a step is done. The answer updates the cache, which the purchase reads. */
export const useSavePreference = () => {
  const { data, refetch } = useProfile();
  const [update] = useUpdateProfileMutation();
  const [isSaving, setSaving] = useState(false);

  const save = async (done: string, names?: Pick<UpdateProfileInput, 'givenName' | 'familyName'>) => {
    setSaving(true);
    try {
      // The mutation replaces the whole list, to which another phone may have added something.
      const { profile } = (await refetch()).data;
      if (!profile) throw new Error('There is no profile to change');
      const others = (profile.preferences ?? [])
        .filter(({ key }) => key !== done)
        .map(({ key, value }) => ({ key, value }));
      await update({
        variables: { input: { ...names, preferences: [...others, { key: done, value: 'true' }] } },
      });
    } finally {
      setSaving(false);
    }
  };

  return { save, isSaving, person: data?.profile?.person };
};
