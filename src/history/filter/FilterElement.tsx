import styled from 'styled-components/native';
import { Close } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getPropertyForLanguage, t } from '@/utils/translate';
import {
  withoutElement,
  type ActiveFilterElement,
  type TicketHistoryFilter,
} from '../list/productsHistoryHelpers';

interface Props {
  element: ActiveFilterElement;
  filter: TicketHistoryFilter;
  onFilterUpdate: (filter: TicketHistoryFilter) => void;
}

const Chip = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
  padding: 6px 10px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.productHistory.filter.background};
`;

const wordsOf = (element: ActiveFilterElement): [string, date?: string] => {
  if (element.type === 'product') {
    const { name } = element.productInfo;
    return [(name && getPropertyForLanguage(name)) || ''];
  }
  const label =
    element.type === 'from' ? 'ticket_history_filter_from_label' : 'ticket_history_filter_to_label';
  return [t(label), format(element.date, 'dd/MM/yyyy')];
};

/** An active filter, with a button that removes it. */
export const FilterElement = ({ element, filter, onFilterUpdate }: Props) => {
  const [label, date] = wordsOf(element);
  return (
    <Chip>
      <Text small bold>
        {label}
      </Text>
      {date && <Text small>{date}</Text>}
      <Close
        small
        accessibilityRole="button"
        accessibilityLabel={`${t('delete_favorite_confirm')}: ${[label, date].filter(Boolean).join(' ')}`}
        onPress={() => onFilterUpdate(withoutElement(filter, element))}
      />
    </Chip>
  );
};
