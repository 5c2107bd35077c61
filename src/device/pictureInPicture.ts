import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';

/**
 * A native module that keeps a small window open when the traveller switches to another app; only Android supports
 * it. Each time the window opens or closes it sends the event "PictureInPictureChanged". Does nothing in a build
 * without the module.
 */
interface PictureInPicture extends NativeModule {
  enablePictureInPictureMode: () => void;
  disablePictureInPictureMode: () => void;
  setData: (data: { numberOfStops: number; nextStopName: string }) => void;
  showBeaconLost: () => void;
  showDestinationReached: () => void;
}

const smallWindow = () => (NativeModules as { PictureInPicture?: PictureInPicture }).PictureInPicture;

export const enablePictureInPictureMode = (): void => smallWindow()?.enablePictureInPictureMode();
export const disablePictureInPictureMode = (): void => smallWindow()?.disablePictureInPictureMode();

export const setData = (data: { numberOfStops: number; nextStopName: string }): void =>
  smallWindow()?.setData(data);
export const showBeaconLost = (): void => smallWindow()?.showBeaconLost();
export const showDestinationReached = (): void => smallWindow()?.showDestinationReached();

export const addPictureInPictureListener = (listener: (isShown: boolean) => void): (() => void) => {
  const module = smallWindow();
  if (!module) return () => undefined;
  const subscription = new NativeEventEmitter(module).addListener('PictureInPictureChanged', event =>
    listener((event as { isShown: boolean }).isShown),
  );
  return () => subscription.remove();
};
