import { Screens } from '@/navigation/routeNames';
import { useHasScreen } from '@/navigation/useHasScreen';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { BuyTicketsButton } from './BuyTicketsButton';
import { RowCard } from './RowCard';

export const TicketBundleBuyMoreCard = ({ description }: { description?: string }) =>
  useHasScreen(Screens.BUY_PRODUCTS) && (
    <RowCard>
      <Text bold>{description ?? t('need_more_tickets')}</Text>
      <BuyTicketsButton />
    </RowCard>
  );
