import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from '@/device/refreshControl';
import { hapticSuccess } from './haptics';

interface Props extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  onRefresh?: () => unknown;
}

/** Turns for as long as the refresh lasts, and tells the hand when it is over, whatever came of it. */
export const RefreshControlAsync = ({ onRefresh, ...props }: Props) => {
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    try {
      await onRefresh?.();
    } catch {
      // The screen that refreshes shows its own errors.
    }
    setRefreshing(false);
    hapticSuccess();
  };

  return <RefreshControl {...props} refreshing={refreshing} onRefresh={refresh} />;
};
