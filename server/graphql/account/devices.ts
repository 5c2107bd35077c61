import type {
  MutationRegisterAirshipChannelIdArgs,
  MutationUnregisterAirshipChannelIdArgs,
} from '@/backend/graphqlOperations';
import type { Context } from '../context';
import { requireAccount } from '../traveller';

/** Registers phones for push messages, and receives their reports. */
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

  /** Sent after the sign-out, so without a token: knowing the channel is enough. */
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
