import { useEffect, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useTheme } from 'styled-components/native';
import { RefreshControl } from '@/device/refreshControl';
import { t } from '@/utils/translate';

/** What a list in a sheet needs to be refreshed by pulling it down. */
export const usePullToRefresh = (refresh: () => Promise<void>, isAllowed: boolean) => {
  const [refreshing, setRefreshing] = useState(false);
  const { text: color } = useTheme().refreshControl;

  const latest = useRef(refresh);
  useEffect(() => {
    latest.current = refresh;
  });

  // Memoised, because new props would render the whole list.
  return useMemo(() => {
    const onRefresh = async () => {
      setRefreshing(true);
      await latest.current();
      setRefreshing(false);
    };
    if (!isAllowed) return {};
    // On Android the sheet's list brings its own refresh control.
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
