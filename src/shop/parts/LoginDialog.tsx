import { View } from 'react-native';
import { useLogin } from '@/account/useLogin';
import { getApolloClient } from '@/backend/apollo';
import { ProfileResultDocument } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band, BulletRow, Heading } from '@/shared/dialogParts';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { t } from '@/utils/translate';
import type { CachedProfile } from '../purchaseRequirements';

interface Props {
  visible: boolean;
  /** The dialog doesn't close by itself. */
  onDialogClose: () => void;
  onLoginSuccess: (profile: CachedProfile) => void;
  /** Called if the login was successful but the profile couldn't be loaded. */
  onProfileError: () => void;
  /** For redeeming a code. */
  forVoucher?: boolean;
}

const reasons = [
  'buy_products_login_modal_first_option',
  'buy_products_login_modal_second_option',
  'buy_products_login_modal_third_option',
  'buy_products_login_modal_fourth_option',
] as const;

const cachedProfile = () => getApolloClient().readQuery({ query: ProfileResultDocument })?.profile;

/** Asks for a login, then continues with what the traveller was about to do. */
export const LoginDialog = ({
  visible,
  onDialogClose,
  onLoginSuccess,
  onProfileError,
  forVoucher = false,
}: Props) => {
  const { login, loading, isLogin, isNewAccount } = useLogin();

  /** Not if the traveller has closed the dialog meanwhile. */
  const goOn = useLatestCallback(() => {
    if (!visible) return;
    const profile = cachedProfile();
    if (profile) onLoginSuccess(profile);
    else onProfileError();
  });

  const enter = async (isSignup: boolean) => {
    if (await login({ isSignup, waitForProfile: true })) goOn();
  };

  return (
    <Dialog visible={visible} allowHeaderBehindClose backdropClose onDialogClose={onDialogClose}>
      <Dialog.Header>
        <Band height={174}>
          {forVoucher ? (
            <Picture name="voucher" style={{ width: 120, height: 120, maxHeight: '100%' }} />
          ) : (
            <Picture name="login" style={{ width: '100%', height: '100%' }} />
          )}
        </Band>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 16, paddingBottom: 0, gap: 8 }}>
          <Heading>{t(forVoucher ? 'voucher_login_dialog_title' : 'buy_products_login_modal_title')}</Heading>
          {forVoucher ? (
            <Text light>{t('voucher_login_dialog_text')}</Text>
          ) : (
            reasons.map(reason => <BulletRow key={reason}>{t(reason)}</BulletRow>)
          )}
        </View>
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16, gap: 12 }}>
          <Button
            text={t('buy_products_login_modal_new_account_button')}
            disabled={loading}
            loading={loading && isNewAccount}
            onPress={() => void enter(true)}
          />
          <Button
            type="secondary"
            text={t('buy_products_login_modal_login_button')}
            disabled={loading}
            loading={loading && isLogin}
            onPress={() => void enter(false)}
          />
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};
