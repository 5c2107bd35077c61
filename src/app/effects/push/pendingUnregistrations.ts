import type { UnregisterAirshipChannelIdInput } from '@/backend/graphqlOperations';
import { MMKVStorage } from '@/device/storage';

const KEPT_UNDER = 'push-channels-to-unregister';

const read = (): UnregisterAirshipChannelIdInput[] => {
  try {
    return JSON.parse(MMKVStorage.getString(KEPT_UNDER) ?? '[]');
  } catch {
    return [];
  }
};

const write = (inputs: UnregisterAirshipChannelIdInput[]) =>
  inputs.length ? MMKVStorage.set(KEPT_UNDER, JSON.stringify(inputs)) : MMKVStorage.delete(KEPT_UNDER);

/** Accounts that still have to be removed from the channel. Stored, so that a restart doesn't lose them. */
export const pendingUnregistrations = {
  add: (input: UnregisterAirshipChannelIdInput) => write([...read(), input]),
  drop: (auth0id: string) => write(read().filter(input => input.auth0id !== auth0id)),
  take: () => {
    const inputs = read();
    write([]);
    return inputs;
  },
};
