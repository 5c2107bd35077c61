import { useEffect } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { withdrawReminder } from './registration/reminder';

/** Who has signed out is not on board any more, and must not be asked for their vehicle. */
export const ForgetReminderEffect = () => {
  const isLoggedIn = useLoggedIn();
  useEffect(() => {
    if (!isLoggedIn) void withdrawReminder().catch(() => undefined);
  }, [isLoggedIn]);
  return null;
};
