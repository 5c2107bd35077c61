import { isOverdue } from '@/transactions/outcome';
import { getTransactions, removeTransaction } from '@/transactions/store';
import { isAnswerAwaited } from '@/transactions/transact';
import { untilAnswered } from '@/utils/untilAnswered';
import type { PTO } from '../sdk/operators';
import type { TolviaActiveTicket } from '../sdk/records';
import { getActiveTickets } from '../sdk/TolviaSDK';

type Listed = Pick<TolviaActiveTicket, 'id' | 'activatedForPto' | 'validUntil'>;

/** Whether the ticket is active with this operator. */
export const holdsWith = (
  tickets: readonly Listed[],
  contractSerialNumber: string,
  pto: PTO,
  now = Date.now(),
) =>
  tickets.some(
    ({ id, activatedForPto, validUntil }) =>
      id === contractSerialNumber && activatedForPto === pto && now < Date.parse(validUntil),
  );

/** Whether a ticket was activated although there was an error; undefined if that is unknown. */
export const lookUpValidation = async (contractSerialNumber: string, pto: PTO) => {
  const tickets = await untilAnswered(getActiveTickets);
  return tickets && holdsWith(tickets, contractSerialNumber, pto);
};

/** Called after the active tickets were loaded, which show the result of all earlier activations. */
export const forgetValidations = () =>
  getTransactions()
    .filter(transaction => transaction.kind === 'jointValidation' && !isAnswerAwaited(transaction))
    .filter(transaction => transaction.progress === 'confirmed' || isOverdue(transaction))
    .forEach(({ id }) => removeTransaction(id));
