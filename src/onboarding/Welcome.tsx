import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { Row } from '@/shared/layout';
import { Picture } from '@/shared/Picture';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { isIPhoneX } from '@/store/deviceInfo';
import { notchSize } from '@/shared/sizes';
import { useAppDispatch } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

// At least as high as the close button in the corner, since with large letters there is hardly room for it.
const Scenery = styled(Picture)`
  flex: 1;
  min-height: 44px;
  margin-bottom: 24px;
`;

const Corner = styled.View`
  position: absolute;
  top: ${notchSize + 16}px;
  right: 16px;
`;

const Footer = styled.View`
  width: 100%;
  max-width: ${columnWidth(24)}px;
  align-self: center;
  gap: 16px;
  padding: 0 24px ${isIPhoneX() ? 36 : 24}px;
`;

const Reasons = styled(Text)`
  text-align: center;
`;

/** Offers new travellers an account. All buttons mark the tour as completed, which opens the tabs. */
export const Welcome = () => {
  const dispatch = useAppDispatch();
  const { login, loading, isLogin, isNewAccount } = useLogin();

  // After a successful login, also if the profile couldn't be loaded.
  const enter = (event: string, options?: { isSignup: boolean }) => async () => {
    void logEvent(event);
    if (!(await login(options))) return;
    void logEvent('ONBOARDING_COMPLETE');
    dispatch(preferencesActions.setAppTourCompleted(true));
  };

  const skip = () => {
    dispatch(preferencesActions.setAppTourCompleted(true));
    void logEvent('ONBOARDING_INCOMPLETE');
  };

  return (
    <NonCenteredSceneContainer backgroundColor="onboarding.background">
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ flexGrow: 1 }}>
        <Scenery name="welcome" />
        <Footer>
          <Reasons medium>{t('login_description_reasons')}</Reasons>
          <Button
            wide
            text={t('new_account_button')}
            accessibilityLabel={t('acc_onboarding_new_account_label')}
            loading={loading && isNewAccount}
            onPress={enter('ONBOARDING_REGISTER_PRESS', { isSignup: true })}
          />
          <Button
            wide
            type="secondary"
            text={t('sign_in_button')}
            accessibilityLabel={t('acc_onboarding_login_label')}
            loading={loading && isLogin}
            onPress={enter('ONBOARDING_LOGIN_PRESS')}
          />
          <Row content="center">
            <Text>{t('skip_button')}</Text>
            <SafeTouchable
              accessibilityRole="button"
              accessibilityLabel={t('acc_onboarding_skip_label')}
              hitSlop={12}
              onPress={skip}
              style={{ marginLeft: 8 }}
            >
              <Text medium color="interaction">
                {t('skip')}
              </Text>
            </SafeTouchable>
          </Row>
        </Footer>
      </ScrollView>
      <Corner>
        <CloseModalButton onPress={skip} />
      </Corner>
    </NonCenteredSceneContainer>
  );
};
