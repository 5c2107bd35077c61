import { ScrollView } from 'react-native';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/state';
import { StateTree } from './developer/StateTree';

const whole = (state: RootState) => state;

/** For developers: the current state of the store. */
export const ViewStoreScreen = () => (
  <NonCenteredSceneContainer>
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <StateTree value={useAppSelector(whole, { devModeChecks: { identityFunctionCheck: 'never' } })} />
    </ScrollView>
  </NonCenteredSceneContainer>
);
