/** Not available in a browser. */
export const enablePictureInPictureMode = (): void => {};
export const disablePictureInPictureMode = (): void => {};
export const setData = (_data: { numberOfStops: number; nextStopName: string }): void => {};
export const showBeaconLost = (): void => {};
export const showDestinationReached = (): void => {};
export const addPictureInPictureListener =
  (_listener: (isShown: boolean) => void): (() => void) =>
  () =>
    undefined;
