import { View } from 'react-native';
import styled from 'styled-components/native';
import type { BoughtProduct } from '@/backend/graphqlOperations';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { asOneElement } from '@/shared/accessibilityProps';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { Markdown } from '@/shared/Markdown';
import { ShareProduct } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { TicketsLeft } from '@/ticketCard/TicketsLeft';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { getExpiryText } from './boughtTicketTexts';

interface Props {
  ticket: BoughtProduct;
  visible: boolean;
  isSharing: boolean;
  onClose: () => void;
  onShare: () => void;
}

const Summary = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 12px;
  border: 1px solid ${({ theme }) => theme.ticketComponent.default.dashColor};
  border-radius: 8px;
`;

const Sign = styled.View`
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.ticketComponent.default.timerBackgroundColor};
`;

const spokenSummary = (ticket: BoughtProduct, productName: string) => {
  const { nrOfTicketsLeft, productInfo } = ticket;
  const totalTickets = productInfo?.nrOfTickets ?? 1;
  const words = [
    t('acc_transfer_product_summary', { productName }),
    getExpiryText(ticket, { forScreenReader: true }),
  ];
  if (totalTickets > 1) {
    const remainingTickets = nrOfTicketsLeft ?? 0;
    words.push(t('acc_transfer_product_summary_remaining_tickets', { remainingTickets, totalTickets }));
  }
  return words.join(' ');
};

/** Explains how to pass on a ticket, before its code is created. */
export const TransferDialog = ({ ticket, visible, isSharing, onClose, onShare }: Props) => {
  const name = getPropertyForLanguage(ticket.productInfo?.name) || '';
  return (
    <Dialog visible={visible} onDialogClose={onClose}>
      <Dialog.Header>
        <View style={{ padding: 16, paddingBottom: 0 }}>
          <AccessibilityFocuser>
            <Text large bold accessibilityRole="header">
              {t('transfer_product_dialog_title')}
            </Text>
          </AccessibilityFocuser>
        </View>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 16, gap: 8 }}>
          <Summary {...asOneElement(spokenSummary(ticket, name))}>
            <Sign>
              <ShareProduct large />
            </Sign>
            <View style={{ flex: 1 }}>
              <Text bold>{name}</Text>
              <Text small color="font.subtileColor">
                {getExpiryText(ticket)}
              </Text>
            </View>
            <TicketsLeft boughtProduct={ticket} />
          </Summary>
          <Markdown light content={t('transfer_product_dialog_markdown')} />
          <Button text={t('transfer_product_share_button')} loading={isSharing} onPress={onShare} />
        </View>
      </Dialog.Content>
    </Dialog>
  );
};
