import { showAlert } from '@/device/alert';
import { getPastTimeString } from '@/signs/dateTimeStrings';
import { t, type TextKey } from '@/utils/translate';
import type { Transaction, TransactionKind } from './store';

type Words = Record<'check' | 'again', TextKey>;

const purchase: Words = { check: 'outcome_unknown_purchase', again: 'rebuy_button' };
const activation: Words = { check: 'outcome_unknown_activation', again: 'activate' };
const words: Record<TransactionKind, Words> = {
  purchase,
  jointPurchase: purchase,
  voucher: { check: 'outcome_unknown_voucher', again: 'voucher_card_dialog_redeem' },
  activation,
  jointValidation: activation,
};

type Sent = Pick<Transaction, 'kind' | 'at'>;

/** With the time, since the traveller may have bought other tickets meanwhile. */
const checkOf = ({ kind, at }: Sent) => t(words[kind].check, { time: getPastTimeString(at) });

/**
 * Asks before a repetition, since the earlier transaction may have been successful and the traveller would pay twice.
 */
export const asksForAnother = (earlier: Sent) =>
  new Promise<boolean>(resolve => {
    showAlert(t('outcome_unknown_title'), checkOf(earlier), [
      { text: t('cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: t(words[earlier.kind].again), onPress: () => resolve(true) },
    ]);
  });

/** Reports, in one alert, that results haven't appeared in time. */
export const tellOverdue = (...overdue: Sent[]) => {
  const checks = new Set(overdue.map(checkOf));
  if (checks.size) showAlert(t('outcome_unknown_title'), [...checks].join('\n\n'));
};

/** Reports that nothing was sent, since there was news of the earlier transaction while the traveller was asked. */
export const tellChange = () => showAlert(t('outcome_changed_title'), t('outcome_changed_description'));
