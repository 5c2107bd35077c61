import { View } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { BulletList } from '@/shared/BulletList';
import { Button } from '@/shared/Button';
import { Subtitle } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { BetaPage } from './beta/BetaPage';
import { Builders } from './beta/Builders';

/** Invites travellers to the beta programme. */
export const BetaSignUpScreen = () => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const { login, loading } = useLogin();

  const onPressInstall = async () => {
    if (!isLoggedIn && !(await login())) return;
    void logEvent('PRESS_BETA_JOIN');
    navigate(Screens.BETA_SIGN_UP_INSTRUCTIONS);
  };

  return (
    <BetaPage picture={<Builders />}>
      <Subtitle bold accessibilityRole="header" accessibilityLabel={t('acc_join_beta_title')}>
        {t('beta_sign_up_title')}
      </Subtitle>
      <BulletList
        bullets={[t('beta_sign_up_bullet1'), t('beta_sign_up_bullet2'), t('beta_sign_up_bullet3')]}
      />
      <View style={{ flex: 1 }} />
      <Button
        text={t('beta_sign_up_install_btn')}
        accessibilityHint={t('acc_join_beta_submit_btn_hint')}
        loading={loading}
        onPress={() => void onPressInstall()}
      />
    </BetaPage>
  );
};
