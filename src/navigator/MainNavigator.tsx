import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useConsentsQuestion } from '@/consents/useConsentsQuestion';
import { Screens, Stacks } from '@/navigation/routeNames';
import { HomeStackNavigator } from './HomeStackNavigator';
import { MoreStack } from './MoreStack';
import { ProductsStack } from './ProductsStack';
import { RouteplannerStackNavigator } from './RouteplannerStackNavigator';
import { usePreload } from './ScreensContext';
import { SearchStack } from './SearchStack';
import { createTabs } from './stack/createTabs';
import { TabBar } from './TabBar';
import { TicketAtHand } from './TicketAtHand';
import { usePreloadInSpareTime } from './usePreloadInSpareTime';

const firstScreens = [Screens.SEARCH, Screens.ROUTEPLANNER, Screens.MY_PRODUCTS, Screens.MORE_SCREEN];

const { Navigator, Screen } = createTabs();
const tabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** The five tabs. Each is mounted when it is first opened, and then stays mounted. */
export const MainNavigator = () => {
  useConsentsQuestion(usePreload());
  usePreloadInSpareTime(firstScreens);
  return (
    <>
      <TicketAtHand />
      <Navigator initialRouteName={Stacks.HOME} screenOptions={{ headerShown: false }} tabBar={tabBar}>
        <Screen name={Stacks.HOME} component={HomeStackNavigator} />
        <Screen name={Stacks.SEARCH} component={SearchStack} />
        <Screen name={Stacks.ROUTEPLANNER} component={RouteplannerStackNavigator} />
        <Screen name={Stacks.PRODUCTS} component={ProductsStack} />
        <Screen name={Stacks.MORE} component={MoreStack} />
      </Navigator>
    </>
  );
};
