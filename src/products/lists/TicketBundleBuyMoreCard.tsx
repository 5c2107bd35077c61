import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { BuyTicketsButton } from './BuyTicketsButton';
import { RowCard } from './RowCard';

export const TicketBundleBuyMoreCard = ({ description }: { description?: string }) => (
  <RowCard>
    <Text bold>{description ?? t('need_more_tickets')}</Text>
    <BuyTicketsButton />
  </RowCard>
);
