import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';
import type { CardData } from './types/cardReader';

export type { CardData };

/**
 * A native module that reads a smart card by NFC. Each read ends with the event "CardData". In a build without the
 * module the app behaves as on a phone without NFC, and card numbers are typed.
 */
interface PivexReader extends NativeModule {
  scan: () => void;
}

interface Utils {
  isNFCSupported: () => Promise<boolean>;
  isNFCEnabled: () => Promise<boolean>;
  goToNFCSetting: () => Promise<void>;
}

const modules = () => {
  const { PivexReaderRn, UtilsModule } = NativeModules as {
    PivexReaderRn?: PivexReader;
    UtilsModule?: Utils;
  };
  return PivexReaderRn && UtilsModule ? { reader: PivexReaderRn, utils: UtilsModule } : undefined;
};

export const isNFCSupported = async (): Promise<boolean> =>
  (await modules()
    ?.utils.isNFCSupported()
    .catch(() => false)) ?? false;
export const isNFCEnabled = async (): Promise<boolean> =>
  (await modules()
    ?.utils.isNFCEnabled()
    .catch(() => false)) ?? false;
export const goToNFCSetting = async (): Promise<void> => modules()?.utils.goToNFCSetting();

/** Starts a read, which can't be cancelled. */
export const scanCard = (): void => modules()?.reader.scan();

export const addCardListener = (listener: (data?: CardData) => void): (() => void) => {
  const reader = modules()?.reader;
  if (!reader) return () => undefined;
  const subscription = new NativeEventEmitter(reader).addListener('CardData', listener as () => void);
  return () => subscription.remove();
};
