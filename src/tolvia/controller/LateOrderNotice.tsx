import { Alert } from '@/shared/Alert';
import { markLateOrderAsSeen, usePendingOrders } from '@/shop/usePendingOrders';
import { t } from '@/utils/translate';

/** Nothing that was paid for goes without a word. One order at a time, until each has been read. */
export const LateOrderNotice = () => {
  const order = usePendingOrders().lateOrders.find(({ isSeen }) => !isSeen);
  const close = () => order && markLateOrderAsSeen(order.transactionId);
  return (
    <Alert
      visible={Boolean(order)}
      title={t('tolvia_late_order_title')}
      description={order && t('tolvia_late_order_description', { number: order.transactionId })}
      useMarkdownDescription
      cancelButtonOnPress={close}
      actionButtonText={t('ok')}
      actionButtonOnPress={close}
    />
  );
};
