import { Button } from '@/shared/Button';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';

interface Props {
  /** Whether this ticket is being activated. */
  isActivating: boolean;
  onPress: () => void;
}

/** Disabled while any ticket is being activated. */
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
