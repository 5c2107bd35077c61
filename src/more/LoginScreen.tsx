import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import type { ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { Avatar } from './profile/Avatar';
import { Explanation } from './profile/Explanation';
import { Foot } from './profile/Foot';
import { useDelayedSwitch } from './profile/useDelayedSwitch';

const Head = styled.View`
  align-items: center;
  padding: 32px 24px;
  background-color: ${({ theme }) => theme.screen.background};
`;

/**
 * The button that shows the loading indicator. Kept outside the component, which may be remounted during the login.
 */
let lastPressed: 'primary' | 'secondary' | undefined;

const modes: Partial<Record<string, { isSignup: boolean }>> = {
  login: { isSignup: false },
  signup: { isSignup: true },
};

/** Shown instead of the profile without a login: explains the advantages of an account. */
export const LoginScreen = ({ navigation, route }: ScreenProps<'Login' | 'LoginModal'>) => {
  const mode = route.params?.mode;
  const isLoggedIn = useLoggedIn();
  const { login, loading } = useLogin();
  // In a modal there is no profile to show afterwards, so it just closes.
  useDelayedSwitch(isLoggedIn, () =>
    route.name === Screens.LOGIN ? navigation.replace(Screens.PROFILE) : navigation.goBack(),
  );

  const start = useEffectEvent(() => {
    const options = modes[mode ?? ''];
    if (options) void login(options);
  });
  useEffect(() => {
    if (!isLoggedIn) start();
  }, [isLoggedIn, mode]);

  const press = (button: typeof lastPressed, isSignup: boolean) => () => {
    lastPressed = button;
    void login({ isSignup });
  };

  return (
    <NonCenteredSceneContainer subtle>
      <ScrollView>
        <Head>
          <Avatar />
          <Text bold style={{ textAlign: 'center' }}>
            {t('not_logged_in')}
          </Text>
        </Head>
        <Explanation />
      </ScrollView>
      <Foot>
        <Button
          text={t('register_for_account_auth0')}
          loading={loading && lastPressed === 'primary'}
          disabled={loading}
          onPress={press('primary', true)}
        />
        <Button
          type="secondary"
          text={t('login_button_auth0')}
          loading={loading && lastPressed === 'secondary'}
          disabled={loading}
          onPress={press('secondary', false)}
        />
      </Foot>
    </NonCenteredSceneContainer>
  );
};
