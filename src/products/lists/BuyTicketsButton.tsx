import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button, type ButtonProps } from '@/shared/Button';
import { t } from '@/utils/translate';

export const BuyTicketsButton = (look: Pick<ButtonProps, 'type' | 'text' | 'style'>) => {
  const navigate = useNavigate();
  return (
    <Button
      text={t('buy_tickets_button')}
      accessibilityLabel={t('acc_products_tickets_buy_tickets_label')}
      accessibilityHint={t('acc_products_tickets_buy_tickets_hint')}
      {...look}
      onPress={() => navigate(Screens.BUY_PRODUCTS)}
    />
  );
};
