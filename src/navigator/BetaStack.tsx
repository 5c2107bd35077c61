import { View } from 'react-native';
import { BUILD } from '@/config/buildConfig';
import { Screens } from '@/navigation/routeNames';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const names = [Screens.BETA_SIGN_UP, Screens.BETA_SIGN_UP_INSTRUCTIONS, Screens.MY_BETA, Screens.BETA_LEAVE];
const options = {
  ...withoutHeader(...names),
  [Screens.BETA_SIGN_UP]: { headerShown: false, gestureEnabled: false },
  [Screens.BETA_SIGN_UP_INSTRUCTIONS]: { headerShown: false, gestureEnabled: false },
};

/** Who uses the test version is a tester already. The header is the one of the stack around it. */
export const BetaStack = () => (
  // Its screens fill the next view around them, which must not be the one with that header.
  <View style={{ flex: 1 }}>
    <Stack
      names={names}
      options={options}
      initial={BUILD === 'beta' ? Screens.MY_BETA : Screens.BETA_SIGN_UP}
    />
  </View>
);
