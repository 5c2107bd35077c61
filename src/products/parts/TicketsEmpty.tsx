import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { useMayHaveMoreTickets } from '../productsHooks';

/** The widget of a traveller without tickets, as far as is known. */
export const TicketsEmpty = () => {
  const navigate = useNavigate();
  const mayHaveMore = useMayHaveMoreTickets();
  const buy = () => {
    void logEvent('PRESS_HOMESCREEN_TICKETS_BUY');
    navigate(Stacks.PRODUCTS, { screen: Screens.MY_PRODUCTS, params: { tab: 'buy' } });
  };
  return (
    <PlainCard style={{ gap: 12 }}>
      <Text style={{ textAlign: 'center' }}>
        {t(mayHaveMore ? 'need_more_tickets' : 'widget_tickets_description_no_tickets')}
      </Text>
      <Button text={t('widget_tickets_button')} onPress={buy} />
    </PlainCard>
  );
};

/** The widget when the tickets couldn't be loaded. */
export const TicketsError = ({ onRetry }: { onRetry: () => void }) => (
  <PlainCard style={{ gap: 12 }}>
    <Text style={{ textAlign: 'center' }}>{t('widget_tickets_error')}</Text>
    <Button text={t('try_again')} onPress={onRetry} />
  </PlainCard>
);
