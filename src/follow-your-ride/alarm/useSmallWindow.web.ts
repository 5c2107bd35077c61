/** Only Android has one. */
export const useSmallWindow = () => false;
