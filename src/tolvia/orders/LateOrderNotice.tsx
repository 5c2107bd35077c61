import { Alert } from '@/shared/Alert';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { changeTransaction } from '@/transactions/store';
import { t } from '@/utils/translate';
import { useOrders } from './orders';

/** Tells the traveller about each late order, one after another, but not while another one is being paid. */
export const LateOrderNotice = () => {
  const order = useOrders().find(({ progress, isSeen }) => progress === 'overdue' && !isSeen);
  const isBuying = useAppSelector(productsSelectors.getIsBuyingProduct);
  const close = () => order && changeTransaction(order.id, { isSeen: true });
  return (
    <Alert
      visible={Boolean(order) && !isBuying}
      title={t('tolvia_late_order_title')}
      description={order && t('tolvia_late_order_description', { number: order.orderId })}
      useMarkdownDescription
      cancelButtonOnPress={close}
      actionButtonText={t('ok')}
      actionButtonOnPress={close}
    />
  );
};
