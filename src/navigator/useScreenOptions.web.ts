/** The browser's own header already has the right style. */
export const useScreenOptions = () => undefined;
