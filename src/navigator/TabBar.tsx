import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useCallback, useContext, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { FLOATER_HEIGHT } from '@/shared/BottomFloater';
import { TabBarContext } from '@/shared/TabBarContext';
import { TAB_BAR_HEIGHT } from '@/shared/sizes';
import { ConnectionBanner } from './tabBar/ConnectionBanner';
import { tabs } from './tabBar/tabButtons';
import { useSlide } from '@/shared/useSlide';

const Bar = styled(Animated.View)<{ $inLayout: boolean; $isGone: boolean }>`
  ${({ $inLayout }) => !$inLayout && 'position: absolute; left: 0; right: 0; bottom: 0;'}
  display: ${({ $isGone }) => ($isGone ? 'none' : 'flex')};
  flex-direction: row;
  height: ${TAB_BAR_HEIGHT}px;
  background-color: ${({ theme }) => theme.tabBar.background};
`;

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'>;

export const TabBar = ({ state, navigation }: Props) => {
  const { showTabBar, fireTabPressEvent } = useContext(TabBarContext);
  const [restsShown, setRestsShown] = useState(true);
  const progress = useSlide({
    isHidden: !showTabBar,
    duration: 300,
    onEnd: () => setRestsShown(showTabBar),
  });

  const press = useCallback(
    (key: string) => {
      const { routes, index } = navigation.getState();
      const route = routes.find(other => other.key === key)!;
      const isFocused = routes[index]?.key === key;
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      const tab = tabs[route.name];
      // Deeper in the tab, the press leads back to its first screen: its stack hears the event above.
      if (tab && isFocused && !route.state?.index) fireTabPressEvent(tab.id);
      if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name);
    },
    [navigation, fireTabPressEvent],
  );

  const longPress = useCallback(
    (key: string) => void navigation.emit({ type: 'tabLongPress', target: key }),
    [navigation],
  );

  const look = {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [{ translateY: Animated.multiply(progress, TAB_BAR_HEIGHT) }],
  };
  return (
    <>
      {/* Without the tabs, a bar to save or cancel stands there. */}
      <ConnectionBanner bottom={showTabBar ? TAB_BAR_HEIGHT : FLOATER_HEIGHT} takesRoom={showTabBar} />
      <Bar
        accessibilityRole="tablist"
        style={look}
        // While it moves it lies over the screen, so that the screen changes its height only once.
        $inLayout={showTabBar && restsShown}
        $isGone={!showTabBar && !restsShown}
      >
        {state.routes.map(({ key, name }, index) => {
          const Button = tabs[name]?.Button;
          return (
            Button && (
              <Button
                key={key}
                routeKey={key}
                isFocused={index === state.index}
                tabIndex={index}
                tabCount={state.routes.length}
                onPress={press}
                onLongPress={longPress}
              />
            )
          );
        })}
      </Bar>
    </>
  );
};
