import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';

/**
 * The app's own module that leaves a small window behind when the traveller goes to another app, as Android alone lets it.
 * Each time the window comes or goes it sends the event "PictureInPictureChanged". A build without it leaves none.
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
