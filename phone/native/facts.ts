import { expoModule, SharedObject } from './expo';
import { machine, onAndroid, onIPhone } from './machine';
import { doingNothing } from './nothing';

/** A module of React Native that only has constants. */
const facts = (constants: object) => ({ getConstants: () => constants });

const VERSION = '28.14.8';
const window = { width: 390, height: 844, scale: 2, fontScale: 1 };
const frame = { x: 0, y: 0, width: window.width, height: window.height };

const system =
  onAndroid({
    Version: 35,
    Release: '15',
    Model: 'Phone',
    Brand: 'maker',
    Manufacturer: 'maker',
    uiMode: 'normal',
  }) ??
  onIPhone({ osVersion: '18.1', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false });

const random = (length: number) => Uint8Array.from(machine.random(length));

export const factModules = {
  PlatformConstants: facts({
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
    ...system,
  }),
  DeviceInfo: facts({ Dimensions: { window, screen: window }, isEdgeToEdge: true }),
  SourceCode: facts({
    scriptURL: onAndroid('assets://index.android.bundle') ?? 'file:///app/main.jsbundle',
  }),
  I18nManager: facts({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_BE' }),
  RNCSafeAreaContext: facts({
    initialWindowMetrics: { frame, insets: { top: 47, bottom: 34, left: 0, right: 0 } },
  }),
  ExpoLocalization: expoModule({
    getLocales: () => [{ languageTag: 'en-BE', languageCode: 'en', regionCode: 'BE', textDirection: 'ltr' }],
    getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Brussels', uses24hourClock: true }],
  }),
  ExponentConstants: expoModule({
    manifest: { name: 'Ravelo', slug: 'ravelo', scheme: 'ravelo', version: VERSION },
    executionEnvironment: 'bare',
    sessionId: 'session',
    statusBarHeight: 24,
    systemFonts: [],
    platform: { [machine.system]: {} },
  }),
  ExpoApplication: expoModule({
    applicationId: 'app.ravelo',
    applicationName: 'Ravelo',
    nativeApplicationVersion: VERSION,
    nativeBuildVersion: '1',
    androidId: '0123456789abcdef',
  }),
  ExpoDevice: expoModule({
    isDevice: true,
    brand: 'maker',
    manufacturer: 'maker',
    modelName: 'Phone',
    deviceType: 1,
    totalMemory: 6e9,
    supportedCpuArchitectures: ['arm64-v8a'],
    osName: onAndroid('Android') ?? 'iOS',
    osVersion: onAndroid('15') ?? '18.1',
  }),
  ExpoUpdates: expoModule({ isEnabled: false, isEmbeddedLaunch: true }),
  ExpoCrypto: expoModule({
    getRandomValues: (array: Uint8Array) => array.set(random(array.length)),
    randomUUID: machine.randomUUID,
    digest: (_algorithm: string, output: Uint8Array, data: Uint8Array) => output.set(machine.sha256(data)),
  }),
  ExpoCryptoAES: expoModule({ EncryptionKey: SharedObject, SealedData: SharedObject }),
  ExpoFontLoader: expoModule({ getLoadedFonts: () => [], ...doingNothing('loadAsync') }),
  ExpoFontUtils: expoModule({}),
  ExpoAsset: expoModule({ downloadAsync: async (url: string) => url }),
};
