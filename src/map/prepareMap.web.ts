/** Starts loading the map's library, which is large, together with the screen that will use it. */
export const prepareMap = (): void => {
  import('maplibre-gl').catch(() => undefined); // the map itself tries again
};
