import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useNavigationState, type ParamListBase, type RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { useConsentsQuestion } from '@/consents/useConsentsQuestion';
import { Stacks, type ScreenName } from '@/navigation/routeNames';
import { HomeStackNavigator } from './HomeStackNavigator';
import { MoreStack } from './MoreStack';
import { ProductsStack } from './ProductsStack';
import { RouteplannerStackNavigator } from './RouteplannerStackNavigator';
import { screens } from './screens';
import { SearchStack } from './SearchStack';
import { TabBar } from './TabBar';
import { TicketAtHand } from './TicketAtHand';

const { Navigator, Screen } = createBottomTabNavigator();
const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

const scene: ViewStyle = { flex: 1 };
// A browser's keyboard would still reach what a tab out of sight holds; phones leave it out by themselves.
const hidden = Platform.OS === 'web' && ({ contentVisibility: 'hidden' } as ViewStyle);

interface SceneProps {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

const Scene = ({ route, children }: SceneProps) => {
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return <View style={[scene, !isSelected && hidden]}>{children}</View>;
};

const screenLayout = ({ route, children }: SceneProps) => <Scene route={route}>{children}</Scene>;

const preload = (name: ScreenName) => screens[name]?.preload?.();

/** The five tabs. Each is made when it is first selected, and then stays. */
export const MainNavigator = () => {
  useConsentsQuestion(preload);
  return (
    <>
      <TicketAtHand />
      <Navigator
        initialRouteName={Stacks.HOME}
        screenOptions={{ headerShown: false }}
        screenLayout={screenLayout}
        tabBar={tabBar}
      >
        <Screen name={Stacks.HOME} component={HomeStackNavigator} />
        <Screen name={Stacks.SEARCH} component={SearchStack} />
        <Screen name={Stacks.ROUTEPLANNER} component={RouteplannerStackNavigator} />
        <Screen name={Stacks.PRODUCTS} component={ProductsStack} />
        <Screen name={Stacks.MORE} component={MoreStack} />
      </Navigator>
    </>
  );
};
