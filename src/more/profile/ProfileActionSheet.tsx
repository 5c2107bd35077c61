import { useState } from 'react';
import { useLogout } from '@/account/useLogout';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ActionSheet } from '@/shared/ActionSheet';
import { Alert } from '@/shared/Alert';
import { t } from '@/utils/translate';
import { DeleteAccountDialog } from './DeleteAccountDialog';
import { DeletionFailure } from './DeletionFailure';
import { useDeletion } from './useDeletion';

interface Props {
  show: boolean;
  /** Called after every choice and when the sheet is cancelled. */
  onClose: () => void;
}

/** The options of an account. Contains the dialogs for its deletion, which stay after the sheet has closed. */
export const ProfileActionSheet = ({ show, onClose }: Props) => {
  const navigate = useNavigate();
  const { logout, error } = useLogout();
  const deletion = useDeletion(() => logout('USER_TRIGGERED'));
  const [dismissed, setDismissed] = useState<Error>();

  const actions = {
    [t('edit_data')]: () => navigate(Screens.PROFILE_EDIT),
    [t('logout')]: () => void logout('USER_TRIGGERED'),
    [t('delete_account')]: deletion.ask,
  };
  const choose = (option: string) => {
    onClose();
    actions[option]?.();
  };

  return (
    <>
      <ActionSheet
        show={show}
        options={Object.keys(actions)}
        destructiveIndex={2}
        onSelect={choose}
        onCancel={onClose}
      />
      <DeleteAccountDialog
        visible={deletion.isAsked}
        onDialogClose={deletion.stopAsking}
        onDeleteAccount={deletion.confirm}
      />
      <DeletionFailure kind={deletion.failure} onClose={deletion.dismiss} onRetry={deletion.retry} />
      <Alert
        visible={Boolean(error) && error !== dismissed}
        title={t('error_title')}
        description={t('error_description_unknown')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={() => setDismissed(error)}
        actionButtonText={t('try_again')}
        actionButtonOnPress={() => void logout('USER_TRIGGERED')}
      />
    </>
  );
};
