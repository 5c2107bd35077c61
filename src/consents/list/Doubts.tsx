import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';
import type { Doubt } from './useLeaving';

interface Props {
  doubt?: Doubt;
  onStay: () => void;
  onRefuseAll: () => void;
  onLeave: () => void;
}

export const Doubts = ({ doubt, onStay, onRefuseAll, onLeave }: Props) => (
  <>
    <Alert
      forceVisible
      visible={doubt === 'REFUSE_ALL'}
      title={t('confirm_close_consents_title')}
      description={t('confirm_close_consents_description')}
      cancelButtonText={t('consents_stay')}
      cancelButtonOnPress={onStay}
      actionButtonText={t('consents_leave')}
      actionButtonOnPress={onRefuseAll}
    />
    <Alert
      forceVisible
      visible={doubt === 'LOSE_CHANGES'}
      title={t('confirm_leave_consents_title')}
      description={t('confirm_leave_consents_description')}
      cancelButtonText={t('confirm_leave_consents_stay')}
      cancelButtonOnPress={onStay}
      actionButtonText={t('confirm_leave_consents_leave')}
      actionButtonOnPress={onLeave}
    />
  </>
);
