import { useEffect } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { deleteExport } from './list/productsHistoryHelpers';

/** Deletes the exported document at a sign-out, since it contains personal data. */
export const ForgetExportEffect = () => {
  const isLoggedIn = useLoggedIn();
  useEffect(() => {
    if (!isLoggedIn) void deleteExport().catch(() => undefined);
  }, [isLoggedIn]);
  return null;
};
