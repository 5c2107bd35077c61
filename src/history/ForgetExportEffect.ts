import { useEffect } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { deleteExport } from './list/productsHistoryHelpers';

/** A document of somebody's rides must not wait for whoever signs in next. */
export const ForgetExportEffect = () => {
  const isLoggedIn = useLoggedIn();
  useEffect(() => {
    if (!isLoggedIn) void deleteExport().catch(() => undefined);
  }, [isLoggedIn]);
  return null;
};
