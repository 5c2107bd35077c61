import { useProfile } from '@/profile/useProfile';

/** The wallet of the current account: null if it has none, undefined until the profile is loaded. */
export const useTolviaWalletId = () => {
  const profile = useProfile().data?.profile;
  return profile && (profile.galtiroWalletId || null);
};
