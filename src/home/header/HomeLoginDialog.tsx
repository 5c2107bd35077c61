import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useLogin } from '@/account/useLogin';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band } from '@/shared/dialogParts';
import { Markdown } from '@/shared/Markdown';
import { Add, User } from '@/shared/moreIcons';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onDialogClose: () => void;
}

/** Explains that editing the home screen needs an account. */
export const HomeLoginDialog = ({ visible, onDialogClose }: Props) => {
  const theme = useTheme();
  const { login, loading, isLogin, isNewAccount } = useLogin();
  // Closes also after a failed login: the home screen shows whether the traveller is signed in.
  const enter = (isSignup: boolean) => void login({ isSignup }).then(onDialogClose);

  return (
    <Dialog visible={visible} allowHeaderBehindClose backdropClose onDialogClose={onDialogClose}>
      <Dialog.Header>
        <Band height={174}>
          <Picture name="login" style={{ width: '100%', height: '100%' }} />
        </Band>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 16, paddingBottom: 0, gap: 8 }}>
          <AccessibilityFocuser>
            <Text large bold accessibilityRole="header">
              {t('home_screen_login_dialog_title')}
            </Text>
          </AccessibilityFocuser>
          <Markdown light content={t('home_screen_login_dialog_content')} />
        </View>
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16, gap: 8 }}>
          <Button
            text={t('login_button_auth0')}
            icon={<User large tintColor={theme.button.primary.text} />}
            disabled={loading}
            loading={loading && isLogin}
            onPress={() => enter(false)}
          />
          <Button
            type="secondary"
            text={t('new_account_button')}
            icon={<Add large tintColor={theme.button.secondary.text} />}
            disabled={loading}
            loading={loading && isNewAccount}
            onPress={() => enter(true)}
          />
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};
