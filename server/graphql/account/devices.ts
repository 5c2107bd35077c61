import type {
  MutationRegisterAirshipChannelIdArgs,
  MutationUnregisterAirshipChannelIdArgs,
} from '@/backend/graphqlOperations';
import type { Context } from '../context';
import { requireAccount } from '../traveller';

/** Which phones an account's pushes go to, and what phones report. */
export const deviceMutations = {
  registerAirshipChannelId(
    _: unknown,
    { input: { channelId } }: MutationRegisterAirshipChannelIdArgs,
    context: Context,
  ) {
    const account = requireAccount(context);
    account.pushChannelIds = [...new Set([...account.pushChannelIds, channelId])];
    return true;
  },

  /** Sent after the logout, without a token: who knows the channel may silence it. */
  unregisterAirshipChannelId(
    _: unknown,
    { input: { channelId, auth0id } }: MutationUnregisterAirshipChannelIdArgs,
    { accounts, account }: Context,
  ) {
    const holder = auth0id ? accounts.find(auth0id) : account;
    if (holder) holder.pushChannelIds = holder.pushChannelIds.filter(id => id !== channelId);
    return true;
  },

  customEvent: () => true,
};
