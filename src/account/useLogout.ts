import { useCallback, useState } from 'react';
import type { LogoutReason } from '@/backend/authErrors';
import { logout as signOut } from './accountApi';

interface LogoutState {
  loading: boolean;
  error?: Error;
}

/** `logout` never rejects; a failure is in `error`. */
export const useLogout = () => {
  const [state, setState] = useState<LogoutState>({ loading: false });

  const logout = useCallback(async (reason: LogoutReason) => {
    setState({ loading: true });
    try {
      await signOut(reason);
      setState({ loading: false });
    } catch (error) {
      setState({ loading: false, error: error as Error });
    }
  }, []);

  return { logout, ...state };
};
