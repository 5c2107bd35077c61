import type { QuerySaldoArgs } from '@/backend/graphqlOperations';
import type { Context } from '../graphql/context';
import { requireAccount } from '../graphql/traveller';
import { allTicketsOf, historyOf } from './history';
import { saldoOf } from './ticketCards';

export const historyQueries = {
  productHistory: (_: unknown, __: unknown, context: Context) =>
    historyOf(allTicketsOf(context, requireAccount(context))),

  /** Needs no login, since anybody can check a card. */
  saldo: (_: unknown, { input }: QuerySaldoArgs, { world }: Context) =>
    saldoOf(input.cardNumber, world.clock.now()),
};
