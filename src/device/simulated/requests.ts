import { send } from '../parts/reachability';

/** Makes all requests fail while the simulated phone is offline. */
export const cutRequests = (isOffline: () => boolean) => {
  window.fetch = (...request) =>
    isOffline() ? Promise.reject(new TypeError('Failed to fetch')) : send(...request);
};
