import { useEffect } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { withdrawReminder } from './registration/reminder';

/** Removes the reminder to scan again after a sign-out. */
export const ForgetReminderEffect = () => {
  const isLoggedIn = useLoggedIn();
  useEffect(() => {
    if (!isLoggedIn) void withdrawReminder().catch(() => undefined);
  }, [isLoggedIn]);
  return null;
};
