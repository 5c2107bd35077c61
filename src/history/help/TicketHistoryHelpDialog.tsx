import styled from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Band } from '@/shared/dialogParts';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  visible: boolean;
  onWizardStart: () => void;
  onDialogClose: () => void;
  /** Called after the dialog's closing animation. */
  onModalHide: () => void;
}

const Words = styled.View`
  padding: 24px 16px 16px;
  gap: 12px;
`;

const Answers = styled.View`
  padding: 0 16px 16px;
  gap: 12px;
`;

/** Explains the history on the first visit. */
export const TicketHistoryHelpDialog = ({ visible, onWizardStart, onDialogClose, onModalHide }: Props) => (
  <Dialog
    visible={visible}
    allowHeaderBehindClose
    backdropClose
    onDialogClose={onDialogClose}
    onModalHide={onModalHide}
  >
    <Dialog.Header>
      <Band height={175}>
        <Picture name="ticketHistory" style={{ width: '100%', height: '100%' }} />
      </Band>
    </Dialog.Header>
    <Dialog.Content>
      <Words>
        <AccessibilityFocuser focusDelay={1000}>
          <Text large bold accessibilityRole="header">
            {t('ticket_history_help_dialog_title')}
          </Text>
        </AccessibilityFocuser>
        <Text light>{t('ticket_history_help_dialog_description')}</Text>
      </Words>
    </Dialog.Content>
    <Dialog.Footer>
      <Answers>
        <Button text={t('ticket_history_help_dialog_cta')} onPress={onWizardStart} />
        <Button type="secondary" text={t('ticket_history_help_dialog_skip')} onPress={onDialogClose} />
      </Answers>
    </Dialog.Footer>
  </Dialog>
);
