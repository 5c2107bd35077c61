/** Not available in a browser. */
export const enablePictureInPictureMode = (): void => {};
export const disablePictureInPictureMode = (): void => {};
export const setData = (): void => {};
export const showBeaconLost = (): void => {};
export const showDestinationReached = (): void => {};
export const addPictureInPictureListener = (): (() => void) => () => undefined;
