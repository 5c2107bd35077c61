/** On a phone the map comes with the app. */
export const prepareMap = (): void => undefined;
