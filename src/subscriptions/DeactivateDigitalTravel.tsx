import { useState } from 'react';
import { useDeactivateDigitalTravelMutation } from '@/backend/graphqlOperations';
import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { DeactivateDigitalTravelModal } from './DeactivateDigitalTravelModal';
import { useCardLists } from './useCardLists';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Switches digital boarding off, after a confirmation. */
export const DeactivateDigitalTravel = ({ isVisible, onClose }: Props) => {
  const [deactivate] = useDeactivateDigitalTravelMutation({ refetchQueries: useCardLists() });
  const [hasFailed, setFailed] = useState(false);

  const confirm = async () => {
    try {
      await deactivate();
      onClose();
    } catch {
      onClose();
      await wait(400);
      setFailed(true);
    }
  };
  return (
    <>
      <DeactivateDigitalTravelModal isVisible={isVisible} onConfirm={confirm} onCancel={onClose} />
      <Alert
        visible={hasFailed}
        title={t('error_title')}
        description={t('error_deactivate_digital_travel_message')}
        cancelButtonOnPress={() => setFailed(false)}
        actionButtonText={t('ok')}
        actionButtonOnPress={() => setFailed(false)}
      />
    </>
  );
};
