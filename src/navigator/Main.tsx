import { useState } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { useAfterMap } from '@/shared/startOrder';
import { screen } from './lazyScreen';

const Tabs = screen(async () => (await import('./MainNavigator')).MainNavigator);

/** The tabs. If the app was opened with a sheet above them, they are mounted later. */
const LateTabs = () => {
  const isWanted = useIsFocused();
  const isTime = useAfterMap();
  const [isMade, setIsMade] = useState(false);
  if (!isMade && (isWanted || isTime)) setIsMade(true);
  return isMade && <Tabs />;
};

export const Main = Object.assign(LateTabs, { preload: Tabs.preload });
