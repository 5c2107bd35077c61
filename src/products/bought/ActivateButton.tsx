import { Button } from '@/shared/Button';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';

interface Props {
  /** This ticket, not another one. */
  isActivating: boolean;
  onPress: () => void;
}

/** While any ticket is being activated, none of these buttons does anything. */
export const ActivateButton = ({ isActivating, onPress }: Props) => {
  const isAnyActivating = useAppSelector(productsSelectors.getIsActivatingProduct);
  const isDisabled = isActivating || isAnyActivating;
  return (
    <Button
      text={t('activate')}
      disabled={isDisabled}
      loading={isActivating}
      accessibilityLabel={t(isActivating ? 'acc_products_tickets_activating_ticket' : 'activate')}
      accessibilityHint={isDisabled ? undefined : t('acc_activate_ticket_hint')}
      accessibilityState={{ disabled: isDisabled, busy: isActivating }}
      onPress={onPress}
      style={isAnyActivating && { opacity: 0.6 }}
    />
  );
};
