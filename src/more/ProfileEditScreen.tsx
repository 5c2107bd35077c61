import { useEffect } from 'react';
import type { ScreenProps } from '@/navigation/navigation';
import { useProfile } from '@/profile/useProfile';
import { ProfileForm } from './profile/ProfileForm';

export const ProfileEditScreen = ({ navigation }: ScreenProps<'ProfileEdit'>) => {
  const profile = useProfile().data?.profile;
  const hasProfile = Boolean(profile);
  useEffect(() => {
    if (!hasProfile) navigation.goBack();
  }, [hasProfile, navigation]);
  return profile ? <ProfileForm profile={profile} onSaved={navigation.goBack} /> : null;
};
