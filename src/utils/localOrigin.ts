/**
 * Where the local network answers: in a browser it is the page's own origin, on a phone a setting names it.
 * Every address of a service starts from here until a setting says otherwise.
 */
export const localOrigin = (): string =>
  process.env.EXPO_PUBLIC_LOCAL_NETWORK || (typeof document === 'undefined' ? '' : window.location.origin);
