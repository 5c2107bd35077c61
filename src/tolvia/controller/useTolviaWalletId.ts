import { useProfile } from '@/profile/useProfile';

/** The wallet of the account that is signed in. */
export const useTolviaWalletId = () => useProfile().data?.profile?.galtiroWalletId ?? undefined;
