import { View } from 'react-native';
import styled from 'styled-components/native';
import type { ActiveProduct } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { Markdown } from '@/shared/Markdown';
import { Travellers } from '@/shared/moreIcons';
import { PartialBoldText } from '@/shared/PartialBoldText';
import { Text } from '@/shared/Text';
import { Ticket } from '@/ticketCard/Ticket';
import { ValidUntilRow } from '@/ticketCard/ValidUntilRow';
import { getPropertyForLanguage, t } from '@/utils/translate';

const Chip = styled.View`
  min-height: 32px;
  margin: 0 8px 8px;
  padding: 0 8px;
  flex-direction: row;
  align-items: center;
  gap: 8px;
  border-radius: 4px;
`;

/** The type of ticket, the travellers and the remaining time. */
export const ActiveTicketBody = ({ ticket }: { ticket: ActiveProduct }) => {
  const { productInfo, travellers, validUntil } = ticket;
  const short = getPropertyForLanguage(productInfo?.activeShortDescription);
  const long = getPropertyForLanguage(productInfo?.activeLongDescription);
  return (
    <>
      {short ? (
        <Ticket.BodyItem style={{ paddingBottom: 0 }}>
          <PartialBoldText
            light
            content={short}
            color="ticketComponent.default.text"
            style={{ flex: 1, marginVertical: 10 }}
          />
        </Ticket.BodyItem>
      ) : null}
      {long ? (
        <Ticket.BodyItem>
          <View style={{ flex: 1, marginBottom: 8 }}>
            <Markdown light content={long} />
          </View>
        </Ticket.BodyItem>
      ) : null}
      {travellers && travellers > 1 ? (
        <Chip
          {...asOneElement(t('acc_products_valid_for_travellers', { personAmount: travellers }))}
          accessibilityLiveRegion="polite"
        >
          <Travellers large />
          <Text medium>{`${travellers} ${t('active_ticket_group_travellers_label')}`}</Text>
        </Chip>
      ) : null}
      {validUntil && <ValidUntilRow validUntil={validUntil} />}
    </>
  );
};
