import { Alert } from '@/shared/Alert';
import { changeTransaction } from '@/transactions/store';
import { t } from '@/utils/translate';
import { useOrders } from './orders';

/** Tells the traveller about each late order, one after another. */
export const LateOrderNotice = () => {
  const order = useOrders().find(({ progress, isSeen }) => progress === 'overdue' && !isSeen);
  const close = () => order && changeTransaction(order.id, { isSeen: true });
  return (
    <Alert
      visible={Boolean(order)}
      title={t('tolvia_late_order_title')}
      description={order && t('tolvia_late_order_description', { number: order.orderId })}
      useMarkdownDescription
      cancelButtonOnPress={close}
      actionButtonText={t('ok')}
      actionButtonOnPress={close}
    />
  );
};
