import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { DialogTitle } from '@/shared/DialogTitle';
import { Markdown } from '@/shared/Markdown';
import { t } from '@/utils/translate';

interface Props {
  isVisible: boolean;
  /** Handles its own errors. */
  onConfirm: () => Promise<unknown>;
  onCancel: () => void;
}

export const DeactivateDigitalTravelModal = ({ isVisible, onConfirm, onCancel }: Props) => {
  const [isBusy, setBusy] = useState(false);
  const confirm = async () => {
    setBusy(true);
    await onConfirm().catch(() => undefined);
    setBusy(false);
  };
  return (
    <Dialog visible={isVisible} onDialogClose={onCancel}>
      <Dialog.Header>
        <DialogTitle>{t('digital_travel_deactivate_modal_title')}</DialogTitle>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 16 }}>
          <Markdown light content={t('digital_travel_deactivate_modal_description')} />
        </View>
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16, paddingTop: 0, gap: 8 }}>
          <Button
            text={t('digital_travel_deactivate_modal_confirm_button')}
            loading={isBusy}
            onPress={() => void confirm()}
          />
          <Button
            type="secondary"
            text={t('digital_travel_deactivate_modal_cancel_button')}
            onPress={onCancel}
          />
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};
