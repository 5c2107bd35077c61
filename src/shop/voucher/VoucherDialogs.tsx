import { Alert } from '@/shared/Alert';
import { Markdown } from '@/shared/Markdown';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { LoginDialog } from '../parts/LoginDialog';
import { ProfileAlert } from '../ProfileAlert';
import type { VoucherRun } from './useVoucher';

export const VoucherDialogs = ({ run, code }: { run: VoucherRun; code: string }) => {
  const { shown, setShown, voucher } = run;
  return (
    <>
      <LoginDialog
        forVoucher
        visible={shown === 'login'}
        onDialogClose={() => setShown(undefined)}
        onLoginSuccess={profile => run.loggedIn(code, profile)}
        onProfileError={run.missProfile}
      />
      <ProfileAlert
        visible={shown === 'profile'}
        onVisibleChange={isVisible => setShown(isVisible ? 'profile' : undefined)}
      />
      <Alert
        visible={Boolean(voucher)}
        title={t('voucher_card_dialog_title')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={run.decline}
        actionButtonText={t('voucher_card_dialog_redeem')}
        actionButtonOnPress={run.redeem}
      >
        <Markdown large content={getPropertyForLanguage(voucher?.description) || ''} />
        <Text large light>
          {t('voucher_card_dialog_redeem_confirmation')}
        </Text>
      </Alert>
    </>
  );
};
