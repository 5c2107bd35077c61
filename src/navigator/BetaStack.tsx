import { View } from 'react-native';
import { BUILD } from '@/config/buildConfig';
import { Screens } from '@/navigation/routeNames';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const options = {
  ...withoutHeader(Screens.MY_BETA, Screens.BETA_LEAVE),
  [Screens.BETA_SIGN_UP]: { headerShown: false, gestureEnabled: false },
  [Screens.BETA_SIGN_UP_INSTRUCTIONS]: { headerShown: false, gestureEnabled: false },
};

/**
 * The beta screens. In beta builds it starts with the testers' screen. The header is that of the surrounding stack.
 */
export const BetaStack = () => (
  // The library's screens are positioned absolutely, and would otherwise cover the header.
  <View style={{ flex: 1 }}>
    <Stack id="beta" first={BUILD === 'beta' ? Screens.MY_BETA : Screens.BETA_SIGN_UP} options={options} />
  </View>
);
