/**
 * The origin of the local network: in a browser the page's own, on a phone the one from the settings. The default for
 * every service without an address of its own.
 */
export const localOrigin = (): string =>
  process.env.EXPO_PUBLIC_LOCAL_NETWORK || (typeof document === 'undefined' ? '' : window.location.origin);
