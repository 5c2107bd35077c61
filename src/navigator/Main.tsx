import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useIsFocused } from '@/navigation/useIsFocused';
import { useAfterFirstScreen, useAfterMap } from '@/shared/startOrder';
import { useIsWide } from '@/shared/useIsWide';
import { screen } from './lazyScreen';

const Tabs = screen(async () => (await import('./MainNavigator')).MainNavigator);

/** What the tabs look like beside a sheet before they are there. */
const Ground = () => <View style={{ flex: 1, backgroundColor: useTheme().tabBar.background }} />;

/**
 * The tabs. If the app was opened with a sheet above them, they are mounted later; in a wide window a bit earlier, since
 * they are visible beside the sheet.
 */
const LateTabs = () => {
  const isWanted = useIsFocused();
  const isWide = useIsWide();
  const isAfterFirstScreen = useAfterFirstScreen();
  const isAfterMap = useAfterMap();
  const isTime = isWide ? isAfterFirstScreen : isAfterMap;
  const [isMade, setIsMade] = useState(false);
  if (!isMade && isWanted) setIsMade(true);
  useEffect(() => {
    // Loaded first, so that no loading indicator is shown in between.
    if (isTime) void Tabs.preload?.().then(() => setIsMade(true));
  }, [isTime]);
  if (isMade) return <Tabs />;
  return isWide && <Ground />;
};

export const Main = Object.assign(LateTabs, { preload: Tabs.preload });
