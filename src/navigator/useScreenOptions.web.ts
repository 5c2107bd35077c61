/** The browser's own headers need nothing said: they have the app's look. */
export const useScreenOptions = () => undefined;
