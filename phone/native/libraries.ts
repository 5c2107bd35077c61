import { expoModule } from './expo';
import { onAndroid, onIPhone } from './machine';
import { doingNothing, nothing } from './nothing';

/** Modules that libraries load, but whose work can't be seen here: pictures, blurred backgrounds. */
export const libraryModules = {
  ImageLoader: { getSize: async () => [1, 1], prefetchImage: async () => true, queryCache: async () => ({}) },
  BlobModule: {
    getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'app' }),
    ...doingNothing('addNetworkingHandler', 'createFromParts', 'release'),
  },
  FileReaderModule: {},
  SoundManager: onAndroid({ playTouchSound: nothing }),
  DeviceEventManager: onAndroid({ invokeDefaultBackPressHandler: nothing }),
  KeyboardObserver: onIPhone({}),
  ModalManager: onIPhone({}),
  RNSModule: {},
  // The older way to Expo's modules, which libraries only use for what `globalThis.expo` lacks.
  NativeUnimoduleProxy: onAndroid({ exportedMethods: {}, modulesConstants: {} }),
  ExpoBlur: expoModule({}),
  // For documents from the internet; the app only shows saved ones.
  ReactNativeBlobUtil: {},
  // Without a key the app uses neither push messages nor the inbox of this service.
  RNAirship: doingNothing('airshipListenerAdded', 'inAppResendPendingEmbeddedEvent'),
};
