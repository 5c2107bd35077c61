import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from '@/device/refreshControl';
import { hapticSuccess } from './haptics';

interface Props extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  onRefresh?: () => unknown;
}

/** Shows the indicator until `onRefresh` has finished, then gives haptic feedback, also after a failure. */
export const RefreshControlAsync = ({ onRefresh, ...props }: Props) => {
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    try {
      await onRefresh?.();
    } catch {
      // The screen shows its own errors.
    }
    setRefreshing(false);
    hapticSuccess();
  };

  return <RefreshControl {...props} refreshing={refreshing} onRefresh={refresh} />;
};
