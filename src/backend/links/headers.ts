import { getInstallationId } from '@/store/consents';
import { getDeviceId } from '@/store/deviceInfo';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { randomUUID } from '@/utils/uuid';
import { dependencies } from '../dependencies';

let airshipChannelId: string | undefined;

export const updateAirshipChannelId = (channelId?: string) => {
  airshipChannelId = channelId;
};

/** The same for all requests of a run. */
export const correlationId = randomUUID();

/** Undefined values are left out; an empty text is sent as an empty header. */
export const getExtraHeaders = (): Record<string, string> => {
  const state = getState();
  const headers = {
    auth0id: dependencies().getAuth0Id(),
    deviceid: getDeviceId(),
    onetrustdeviceid: getInstallationId(state),
    devicelang: preferencesSelectors.getCurrentLanguage(state),
    airshipchannelid: airshipChannelId,
    multihomelocations: 'true',
  };
  return Object.fromEntries(
    Object.entries(headers).filter((entry): entry is [string, string] => entry[1] != null),
  );
};
