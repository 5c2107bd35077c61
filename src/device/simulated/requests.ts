/** While the phone is offline no request of the app leaves the page, as on a real one. */
export const cutRequests = (isOffline: () => boolean) => {
  const { fetch } = window;
  window.fetch = (...request) =>
    isOffline() ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);
};
