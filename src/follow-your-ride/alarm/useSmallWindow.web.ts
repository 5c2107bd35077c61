/** Only available on Android. */
export const useSmallWindow = () => false;
