import { useProfile } from '@/profile/useProfile';

/** The wallet of the current account. */
export const useTolviaWalletId = () => useProfile().data?.profile?.galtiroWalletId ?? undefined;
