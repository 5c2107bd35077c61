import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Stacks } from '@/navigation/routeNames';
import { HomeStackNavigator } from './HomeStackNavigator';
import { MoreStack } from './MoreStack';
import { ProductsStack } from './ProductsStack';
import { RouteplannerStackNavigator } from './RouteplannerStackNavigator';
import { SearchStack } from './SearchStack';
import { TabBar } from './TabBar';

const { Navigator, Screen } = createBottomTabNavigator();
const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** The five tabs. Each is made when it is first selected, and then stays. */
export const MainNavigator = () => (
  <Navigator initialRouteName={Stacks.HOME} screenOptions={{ headerShown: false }} tabBar={tabBar}>
    <Screen name={Stacks.HOME} component={HomeStackNavigator} />
    <Screen name={Stacks.SEARCH} component={SearchStack} />
    <Screen name={Stacks.ROUTEPLANNER} component={RouteplannerStackNavigator} />
    <Screen name={Stacks.PRODUCTS} component={ProductsStack} />
    <Screen name={Stacks.MORE} component={MoreStack} />
  </Navigator>
);
