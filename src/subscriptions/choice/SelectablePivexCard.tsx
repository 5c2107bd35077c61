import styled from 'styled-components/native';
import type { PivexCarrier } from '@/backend/graphqlOperations';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { TicketHolder } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';
import { Radio } from './Radio';

interface Props {
  card: PivexCarrier;
  onPress: () => void;
  selected: boolean;
  /** For a single card, which needs no selection. */
  withoutCheckmark: boolean;
}

const Frame = styled(SafeTouchable)<{ $isSelected: boolean }>`
  gap: 6px;
  padding: 16px;
  border: 2px solid
    ${({ theme: { subscriptions }, $isSelected }) =>
      $isSelected ? subscriptions.pivexCard.selected.border : subscriptions.pivexCard.default.background};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.subscriptions.pivexCard.default.background};
`;

const Row = styled.View<{ $isDimmed: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.5 : 1)};
`;

const spoken = (card: PivexCarrier) => {
  const date = card.expires ? format(card.expires, 'd MMM yyyy', { locale: getLocaleForCurrent() }) : '';
  const words = [
    `${t('pivex_card_title')} ${t('from')} ${card.owner},`,
    `${t('select_pivex_card_card_nr')} ${card.printedPivexNumber},`,
    `${t('select_pivex_card_valid_until')} ${date}`,
    card.digitalTravelAllowed ? '' : t('select_pivex_card_dt_not_allowed'),
  ];
  return `${words.join(' ')} `;
};

/** A smart card that can be selected for digital boarding. */
export const SelectablePivexCard = ({ card, onPress, selected, withoutCheckmark }: Props) => {
  const isDisabled = !card.digitalTravelAllowed;
  const isSelected = selected && !withoutCheckmark;
  return (
    <Frame
      {...accessibilityProps({
        accessibilityRole: withoutCheckmark ? ('button' as const) : ('radio' as const),
        accessibilityState: withoutCheckmark
          ? { disabled: isDisabled }
          : { selected: isSelected, disabled: isDisabled },
      })}
      accessible
      accessibilityLabel={spoken(card)}
      activeOpacity={0.7}
      disabled={isDisabled}
      onPress={onPress}
      $isSelected={selected}
    >
      <Row $isDimmed={isDisabled}>
        <TicketHolder large />
        <Text light style={{ flex: 1 }}>
          {card.owner}
        </Text>
        {!withoutCheckmark && !isDisabled && <Radio isOn={selected} />}
      </Row>
      <Row $isDimmed={isDisabled}>
        <Text>
          <Text medium>{t('select_pivex_card_card_nr')}</Text> {card.printedPivexNumber}
        </Text>
      </Row>
      <Row $isDimmed={isDisabled}>
        <Text>
          <Text medium>{t('select_pivex_card_valid_until')}</Text>{' '}
          {card.expires ? format(card.expires, 'dd/MM/yyyy') : ''}
        </Text>
      </Row>
      {isDisabled && (
        <Text small color="subscriptions.pivexCard.errorText">
          {t('select_pivex_card_dt_not_allowed')}
        </Text>
      )}
    </Frame>
  );
};
