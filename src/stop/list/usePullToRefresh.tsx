import { useEffect, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useTheme } from 'styled-components/native';
import { RefreshControl } from '@/device/refreshControl';
import { t } from '@/utils/translate';

/** The properties for pull to refresh of a list in a sheet. */
export const usePullToRefresh = (refresh: () => Promise<void>, isAllowed: boolean) => {
  const [refreshing, setRefreshing] = useState(false);
  const { text: color } = useTheme().refreshControl;

  const latest = useRef(refresh);
  useEffect(() => {
    latest.current = refresh;
  });

  // Memoised, since new properties would render the whole list.
  return useMemo(() => {
    const onRefresh = async () => {
      setRefreshing(true);
      await latest.current();
      setRefreshing(false);
    };
    if (!isAllowed) return {};
    // On Android the sheet's list has its own refresh control.
    if (Platform.OS === 'android') return { refreshing, onRefresh };
    return {
      refreshControl: (
        <RefreshControl
          refreshing={refreshing}
          onRefresh={onRefresh}
          title={refreshing ? '' : t('pull_to_refresh')}
          titleColor={color}
          tintColor={color}
        />
      ),
    };
  }, [refreshing, isAllowed, color]);
};
