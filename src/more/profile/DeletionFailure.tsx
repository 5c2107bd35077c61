import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';
import type { Failure } from './useDeletion';

interface Props {
  kind?: Failure;
  onClose: () => void;
  onRetry: () => void;
}

export const DeletionFailure = ({ kind, onClose, onRetry }: Props) => (
  <>
    <Alert
      visible={kind === 'unknown'}
      title={t('error_title')}
      description={t('delete_account_failed_message')}
      useMarkdownDescription
      cancelButtonText={t('cancel')}
      cancelButtonOnPress={onClose}
      actionButtonText={t('try_again')}
      actionButtonOnPress={onRetry}
    />
    <Alert
      visible={kind === 'active_contracts'}
      title={t('error_delete_profile_active_contracts_title')}
      description={t('error_delete_profile_active_contracts_description')}
      useMarkdownDescription
      cancelButtonOnPress={onClose}
      actionButtonText={t('error_delete_profile_active_contracts_button')}
      actionButtonOnPress={onClose}
    />
  </>
);
