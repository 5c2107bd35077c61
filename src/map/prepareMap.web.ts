/** Asks for the map's library, which is heavy, beside the screens that will use it and not after them. */
export const prepareMap = (): void => {
  import('maplibre-gl').catch(() => undefined); // the map itself asks again
};
