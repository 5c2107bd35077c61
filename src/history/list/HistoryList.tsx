import { useCallback } from 'react';
import styled from 'styled-components/native';
import type { ProductHistoryMonth, ProductHistoryYear, ProductUsageYear } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { Text } from '@/shared/Text';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { isEverythingSelected } from './productsHistoryHelpers';
import { EmptyProductsHistory } from './EmptyProductsHistory';
import { HistoricalTicket } from './HistoricalTicket';
import { MonthHeader, monthName } from './MonthHeader';

interface Choice {
  selected: string[];
  onSelect: (ids: string[], isWanted: boolean) => void;
  onShowUsage: (usage: ProductUsageYear[]) => void;
}

interface Props extends Choice {
  /** Undefined until the first answer. */
  years?: ProductHistoryYear[] | null;
  isLoading: boolean;
  hasFailed: boolean;
  isFilterEnabled: boolean;
  onRetry: () => void;
}

const Month = ({ month, selected, onSelect, onShowUsage }: Choice & { month: ProductHistoryMonth }) => {
  const products = month.products ?? [];
  const isWhole = isEverythingSelected(products, selected);
  const select = useCallback((id: string, isWanted: boolean) => onSelect([id], isWanted), [onSelect]);
  return (
    <>
      <MonthHeader
        month={monthName(month.month)}
        count={products.length}
        linkText={t(isWhole ? 'ticket_history_deselect_everything' : 'ticket_history_select_everything')}
        onLinkPress={() =>
          onSelect(
            products.map(({ id }) => id),
            !isWhole,
          )
        }
      />
      {products.map(ticket => (
        <HistoricalTicket
          key={ticket.id}
          ticket={ticket}
          isSelected={selected.includes(ticket.id)}
          onPress={select}
          onShowUsage={onShowUsage}
        />
      ))}
    </>
  );
};

const Alone = styled.View`
  padding: 16px 24px;
`;

const thisYear = () => format(new Date(), 'yyyy');

export const HistoryList = ({ years, isLoading, hasFailed, isFilterEnabled, onRetry, ...choice }: Props) => {
  if (isLoading) return <TicketsCollapsibleSection expanded loading title={thisYear()} />;
  if (hasFailed) {
    return (
      <Alone>
        <PlainCard style={{ gap: 16 }}>
          <Text light style={{ textAlign: 'center' }}>
            {t('ticket_history_fetch_error_description')}
          </Text>
          <Button text={t('try_again')} onPress={onRetry} />
        </PlainCard>
      </Alone>
    );
  }
  if (years?.length === 0) {
    return (
      <Alone>
        <EmptyProductsHistory isFilterEnabled={isFilterEnabled} />
      </Alone>
    );
  }
  return years?.map(({ year, months }, index) => (
    <TicketsCollapsibleSection key={year} title={String(year)} expanded={index === 0}>
      {months?.map(month => (
        <Month key={month.month} month={month} {...choice} />
      ))}
    </TicketsCollapsibleSection>
  ));
};
