import type {
  MutationCreateGaltiroOrderArgs,
  MutationEncryptPrivateInfoArgs,
} from '@/backend/graphqlOperations';
import type { Context } from '../graphql/context';
import { refuse } from '../graphql/errors';
import { requireAccount } from '../graphql/traveller';
import { encipherFor } from './keys';

export const jointMutations = {
  createGaltiroWalletId: (_: unknown, __: unknown, context: Context) =>
    context.jointTickets.issueWallet(requireAccount(context)),

  encryptPrivateInfo(_: unknown, { input }: MutationEncryptPrivateInfoArgs, context: Context) {
    const { person, displayName } = requireAccount(context);
    try {
      return encipherFor(input.x509, {
        firstName: person.givenName || displayName,
        lastName: person.familyName || displayName,
      });
    } catch {
      throw refuse('This is no key.', { code: 'BAD_USER_INPUT' });
    }
  },

  /** Uses the partner's price, not the one sent by the phone. */
  createGaltiroOrder(_: unknown, { input }: MutationCreateGaltiroOrderArgs, context: Context) {
    const account = requireAccount(context);
    const { transactionId, totalPrice } = input.orderMeta;
    const ordered = context.jointTickets.orderOf(account, transactionId);
    if (!ordered || ordered.price !== totalPrice || context.desk.isPaid(transactionId))
      throw refuse('There is no such order to pay.', { code: 'BAD_USER_INPUT' });
    const { id, amount } = context.desk.orderJointly(account, { transactionId, totalPrice });
    const paymentReference = id.slice(0, 8).toUpperCase();
    return { id, amount, transactionId, paymentReference, orderNeedsPayment: amount > 0 };
  },
};
