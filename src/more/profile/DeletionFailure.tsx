import { Alert } from '@/shared/Alert';
import { t, type TextKey } from '@/utils/translate';
import type { Failure } from './useDeletion';

interface Props {
  kind?: Failure;
  onClose: () => void;
  onRetry: () => void;
}

const refusals: { kind: Failure; title: TextKey; description: TextKey; button: TextKey }[] = [
  {
    kind: 'active_contracts',
    title: 'error_delete_profile_active_contracts_title',
    description: 'error_delete_profile_active_contracts_description',
    button: 'error_delete_profile_active_contracts_button',
  },
  {
    kind: 'awaited_purchase',
    title: 'processing_bought_product_title',
    description: 'processing_bought_product_message',
    button: 'ok',
  },
];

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
    {refusals.map(refusal => (
      <Alert
        key={refusal.kind}
        visible={kind === refusal.kind}
        title={t(refusal.title)}
        description={t(refusal.description)}
        useMarkdownDescription
        cancelButtonOnPress={onClose}
        actionButtonText={t(refusal.button)}
        actionButtonOnPress={onClose}
      />
    ))}
  </>
);
