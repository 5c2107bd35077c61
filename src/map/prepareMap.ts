/** Only needed in a browser, where the map's library is loaded later. */
export const prepareMap = (): void => undefined;
