import { send } from '../parts/reachability';

/** While the phone is offline no request of the app leaves the page, as on a real one. */
export const cutRequests = (isOffline: () => boolean) => {
  window.fetch = (...request) =>
    isOffline() ? Promise.reject(new TypeError('Failed to fetch')) : send(...request);
};
