import { useEffect } from 'react';
import { Dialog } from '@/shared/Dialog';
import { Text } from '@/shared/Text';
import { useAppDispatch } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';
import { t } from '@/utils/translate';
import { RTPicker } from './RTPicker';

interface Props {
  visible: boolean;
  /** Called when it is closed without a choice. */
  cancel: () => void;
  onSelect: () => void;
}

/** Asks how to show departures; only once. */
export const RTPickerModal = ({ visible, cancel, onSelect }: Props) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (visible) dispatch(preferencesActions.setHasShownRtPickerModal(true));
  }, [visible, dispatch]);

  return (
    <Dialog visible={visible} onDialogClose={cancel}>
      <Dialog.Header style={{ padding: 16 }}>
        <Text large bold accessibilityRole="header">
          {t('rt_picker_title')}
        </Text>
      </Dialog.Header>
      <Dialog.Content style={{ padding: 16, paddingTop: 0 }}>
        <RTPicker onSelect={onSelect} />
      </Dialog.Content>
    </Dialog>
  );
};
