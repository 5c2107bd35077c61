import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useCallback, useContext, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { arrowKeys } from '@/device/arrowKeys';
import { FLOATER_HEIGHT } from '@/shared/BottomFloater';
import { PanelContext } from '@/shared/PanelContext';
import { TabBarContext } from '@/shared/TabBarContext';
import { RAIL_WIDTH, TAB_BAR_HEIGHT } from '@/shared/sizes';
import { useIsWide } from '@/shared/useIsWide';
import { useSlide } from '@/shared/useSlide';
import { ConnectionBanner } from './tabBar/ConnectionBanner';
import { tabs } from './tabBar/tabButtons';

/** In a wide window the tab bar is a column on the left. */
const Rail = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: -${RAIL_WIDTH}px;
  width: ${RAIL_WIDTH}px;
  padding: 16px 0;
  gap: 8px;
  border-right-width: 1px;
  border-right-color: ${({ theme }) => theme.tabBar.tab.default.border};
  background-color: ${({ theme }) => theme.tabBar.background};
`;

const Bar = styled(Animated.View)<{ $inLayout: boolean; $isGone: boolean }>`
  ${({ $inLayout }) => !$inLayout && 'position: absolute; left: 0; right: 0; bottom: 0;'}
  display: ${({ $isGone }) => ($isGone ? 'none' : 'flex')};
  flex-direction: row;
  height: ${TAB_BAR_HEIGHT}px;
  background-color: ${({ theme }) => theme.tabBar.background};
`;

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'>;

export const TabBar = ({ state, navigation }: Props) => {
  const isWide = useIsWide();
  const { showTabBar, setShowTabBar, fireTabPressEvent } = useContext(TabBarContext);
  // A sheet beside the rail closes as soon as a tab is opened.
  const isCovered = useContext(PanelContext) === 'covered';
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
      const isFocused = routes[index]?.key === key && !isCovered;
      // The rail stays in view where a bar is hidden, so a press also ends what has hidden it.
      setShowTabBar(true);
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      const tab = tabs[route.name];
      // If the tab shows another screen than its first, the press returns to that: the stack handles the event above.
      if (tab && isFocused && !route.state?.index) fireTabPressEvent(tab.id);
      if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name);
    },
    [navigation, isCovered, setShowTabBar, fireTabPressEvent],
  );

  const longPress = useCallback(
    (key: string) => void navigation.emit({ type: 'tabLongPress', target: key }),
    [navigation],
  );

  const look = {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [{ translateY: Animated.multiply(progress, TAB_BAR_HEIGHT) }],
  };
  const buttons = state.routes.map(({ key, name }, index) => {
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
  });
  if (isWide)
    return (
      <>
        <ConnectionBanner bottom={showTabBar ? 0 : FLOATER_HEIGHT} takesRoom={showTabBar} />
        <Rail {...arrowKeys} accessibilityRole="tablist">
          {buttons}
        </Rail>
      </>
    );
  return (
    <>
      {/* If the tab bar is hidden, there is a bar with buttons at its place. */}
      <ConnectionBanner bottom={showTabBar ? TAB_BAR_HEIGHT : FLOATER_HEIGHT} takesRoom={showTabBar} />
      <Bar
        {...arrowKeys}
        accessibilityRole="tablist"
        style={look}
        // Out of the layout while it is animated, so that the screen is only resized once.
        $inLayout={showTabBar && restsShown}
        $isGone={!showTabBar && !restsShown}
      >
        {buttons}
      </Bar>
    </>
  );
};
