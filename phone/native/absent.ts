/** Modules that scripts ask for in vain, also on real phones. */
export const absentModules = {
  // Only in Expo's own app, in builds for developers, or in React Native's tests.
  ExpoGo: null,
  EXDevLauncher: null,
  FrameRateLogger: null,
  // The app's own modules, which don't exist yet: see "What it doesn't do" in the README.
  Tolvia: null,
  PictureInPicture: null,
  PivexReaderRn: null,
  UtilsModule: null,
  // Firebase is left out of builds without its project file.
  NativeRNFBTurboApp: null,
  // Libraries that the app doesn't use.
  RNEdgeToEdge: null,
  // Where other systems keep what RNCAsyncStorage keeps on phones.
  PlatformLocalStorage: null,
  RNC_AsyncSQLiteDBStorage: null,
  // Switched off in React Native.
  NativeIntersectionObserverCxx: null,
  NativeMutationObserverCxx: null,
  NativeViewTransitionCxx: null,
};
