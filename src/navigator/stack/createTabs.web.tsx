import type {
  BottomTabBarProps,
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigationProp,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { UnderPanel } from '@/shared/PanelContext';
import { RAIL_WIDTH } from '@/shared/sizes';
import { useIsWide } from '@/shared/useIsWide';

type State = TabNavigationState<ParamListBase>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  BottomTabNavigationOptions,
  BottomTabNavigationEventMap,
  BottomTabNavigationProp<ParamListBase>
> & { tabBar: (props: Pick<BottomTabBarProps, 'state' | 'navigation'>) => ReactNode };

// In the document the tab bar comes first, so that a keyboard reaches it without walking through the whole screen.
const scenes = { flex: 1, overflow: 'hidden', order: -1 } as ViewStyle;
const scene: ViewStyle = { position: 'absolute', inset: 0 };
// Not only covered, since the keyboard could still reach the content of a hidden tab.
const hidden = { ...scene, zIndex: -1, pointerEvents: 'none', contentVisibility: 'hidden' } as ViewStyle;

/**
 * The tabs in a browser. The library's own contain headers and a tab bar that the app doesn't use, which would delay
 * the first screen.
 */
const Tabs = ({ tabBar, ...props }: Props) => {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);
  const isWide = useIsWide();
  const selected = state.routes[state.index]!.key;
  const [opened, setOpened] = useState([selected]);
  if (!opened.includes(selected)) setOpened([...opened, selected]);
  return render(
    <View style={{ flex: 1, marginLeft: isWide ? RAIL_WIDTH : 0 }}>
      {tabBar({ state, navigation })}
      <UnderPanel style={scenes}>
        {state.routes.map(
          ({ key }) =>
            opened.includes(key) && (
              <View key={key} aria-hidden={key !== selected} style={key === selected ? scene : hidden}>
                {descriptors[key]!.render()}
              </View>
            ),
        )}
      </UnderPanel>
    </View>,
  );
};

export const createTabs = createNavigatorFactory(Tabs) as typeof createBottomTabNavigator;
