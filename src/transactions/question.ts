import { showAlert } from '@/device/alert';
import { t, type TextKey } from '@/utils/translate';
import type { TransactionKind } from './store';

type Words = Record<'check' | 'again', TextKey>;

const payment: Words = { check: 'adyen_refusal_403', again: 'rebuy_button' };
const activation: Words = { check: 'outcome_unknown_activation', again: 'activate' };
const words: Record<TransactionKind, Words> = {
  purchase: payment,
  jointPurchase: payment,
  voucher: { check: 'outcome_unknown_voucher', again: 'voucher_card_dialog_redeem' },
  activation,
  jointValidation: activation,
};

/** An earlier one may have gone through: who still wants to go on may pay twice. */
export const asksForAnother = (kind: TransactionKind) =>
  new Promise<boolean>(resolve => {
    showAlert(t('outcome_unknown_title'), t(words[kind].check), [
      { text: t('cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: t(words[kind].again), onPress: () => resolve(true) },
    ]);
  });

/** Its time is over, and the lists don't show it. */
export const tellOverdue = (kind: TransactionKind) =>
  showAlert(t('outcome_unknown_title'), t(words[kind].check));
