import { useState } from 'react';
import { View } from 'react-native';
import type { PivexCarrier } from '@/backend/graphqlOperations';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { DialogTitle } from '@/shared/DialogTitle';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { useUnlink } from './useUnlink';

interface Props {
  isVisible: boolean;
  card: PivexCarrier;
  /** The card is activated for digital boarding. */
  digitalTravelEnabled: boolean;
  onDeleteSuccess: () => void;
  onCancel: () => void;
}

/** Asks for a confirmation before a card is unlinked, and again after a failure. */
export const UnlinkPivexDialog = ({
  isVisible,
  card,
  digitalTravelEnabled,
  onDeleteSuccess,
  onCancel,
}: Props) => {
  const [isAsking, setAsking] = useState(isVisible);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setAsking(isVisible);
  }
  const { unlink, isBusy, hasFailed, forgetFailure } = useUnlink({
    card,
    onSuccess: onDeleteSuccess,
    onFailure: () => setAsking(false),
  });
  const giveUp = () => {
    forgetFailure();
    onCancel();
  };
  const consequence = t('subscription_unlink_dialog_message_1');
  const wayBack = t(
    digitalTravelEnabled ? 'subscription_unlink_dialog_message_2_dt' : 'subscription_unlink_dialog_message_2',
  );
  return (
    <>
      <Dialog visible={isAsking} onDialogClose={onCancel}>
        <Dialog.Header>
          <DialogTitle>{t('subscription_unlink_dialog_title')}</DialogTitle>
        </Dialog.Header>
        <Dialog.Content>
          <View style={{ padding: 16, gap: 12 }}>
            <Text light accessibilityLabel={consequence.toLowerCase()}>
              {consequence}
            </Text>
            {digitalTravelEnabled && <Text bold>{t('subscription_unlink_dialog_message_disclaimer')}</Text>}
            <Text light accessibilityLabel={wayBack.toLowerCase()}>
              {wayBack}
            </Text>
          </View>
        </Dialog.Content>
        <Dialog.Footer>
          <View style={{ padding: 16, paddingTop: 0, gap: 8 }}>
            <Button
              text={t('subscription_unlink_action_sheet')}
              loading={isBusy}
              onPress={() => void unlink()}
            />
            <Button type="secondary" text={t('cancel')} disabled={isBusy} onPress={onCancel} />
          </View>
        </Dialog.Footer>
      </Dialog>
      <Alert
        visible={hasFailed}
        title={t('error_title')}
        description={t('error_subscription_unlink')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={giveUp}
        actionButtonText={t('try_again')}
        actionButtonOnPress={() => void unlink()}
      />
    </>
  );
};
