// The least of a phone's native side with which the app's bundle starts, offline. `OS` is "android" or "ios".
(() => {
  const nothing = () => undefined;
  const later = async () => null;
  const isIOS = OS === 'ios';
  const every = get => new Proxy({}, { get: (_, name) => get(name), has: () => true });
  const doing = (names, work) => Object.fromEntries(names.split(/\s+/).map(name => [name, work]));
  Object.assign(globalThis, { global: globalThis, window: globalThis, RN$Bridgeless: true });

  const errors = [];
  globalThis.nativeLoggingHook = nothing;
  globalThis.nativePerformanceNow = () => Date.now();

  // Timers run one after the other, as soon as the app waits.
  const timers = new Map();
  let time = 0;
  let nextTimer = 1;
  const set =
    every =>
    (work, delay = 0) => {
      timers.set(nextTimer, { work, due: time + Number(delay), every: every && Math.max(10, delay) });
      return nextTimer++;
    };
  const clear = id => void timers.delete(id);
  Object.assign(globalThis, {
    setTimeout: set(false),
    setInterval: set(true),
    clearTimeout: clear,
    clearInterval: clear,
  });
  Object.assign(globalThis, {
    requestAnimationFrame: work => set(false)(() => work(time), 16),
    cancelAnimationFrame: clear,
  });

  const modulesInJs = new Map();
  globalThis.RN$registerCallableModule = (name, factory) => modulesInJs.set(name, factory);
  const emit = (name, data) => modulesInJs.get('RCTDeviceEventEmitter')().emit(name, data);

  Object.assign(globalThis, {
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
  });
  let screen = [];
  let handle;
  const view = (old, change) => ({ ...old, ...change });
  globalThis.nativeFabricUIManager = {
    ...doing(
      'measure measureInWindow measureLayout setNativeProps dispatchCommand sendAccessibilityEvent setIsJSResponder',
      nothing,
    ),
    createNode: (tag, name, _root, props, instance) => ({
      tag,
      name,
      props: props ?? {},
      instance,
      children: [],
    }),
    cloneNodeWithNewChildren: (old, children = []) => view(old, { children: [...children] }),
    cloneNodeWithNewProps: (old, props) => view(old, { props: { ...old.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (old, ...rest) =>
      view(old, { children: [...(rest[1] ? rest[0] : [])], props: { ...old.props, ...rest.at(-1) } }),
    createChildSet: () => [],
    appendChild: (parent, child) => (parent.children.push(child), parent),
    appendChildToSet: (all, child) => void all.push(child),
    completeRoot: (_root, views) => void (screen = views),
    registerEventHandler: handler => void (handle = handler),
    unstable_getCurrentEventPriority: () => 16,
  };

  const size = { width: 390, height: 844, scale: 2, fontScale: 1 };
  const constants = {
    PlatformConstants: {
      reactNativeVersion: {},
      osVersion: '18.1',
      interfaceIdiom: 'phone',
      Version: 35,
      uiMode: 'normal',
    },
    DeviceInfo: { Dimensions: { window: size, screen: size } },
    AppState: { initialAppState: 'active' },
    StatusBarManager: { HEIGHT: 24 },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        frame: { x: 0, y: 0, ...size },
        insets: { top: 47, bottom: 34, left: 0, right: 0 },
      },
    },
  };
  const refuse = id => set(false)(() => emit('didCompleteNetworkResponse', [id, 'offline', false]));
  const stores = {};
  const open = ({ id }) => {
    const map = (stores[id] ??= new Map());
    const get = key => map.get(key);
    return {
      set: (key, value) => map.set(key, value),
      getString: get,
      getBoolean: get,
      remove: key => map.delete(key),
      clearAll: () => map.clear(),
    };
  };
  const storage = {
    MMKVFactory: { defaultMMKVInstanceId: 'app', initializeMMKV: nothing, createMMKV: open },
  };
  const modules = {
    Networking: isIOS
      ? { sendRequest: (_query, answer) => (answer(nextTimer), refuse(nextTimer)) }
      : { sendRequest: (_method, _url, id) => refuse(id) },
    Appearance: { getColorScheme: () => 'light' },
    NativeMicrotasksCxx: { queueMicrotask: work => void Promise.resolve().then(work) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: work => set(false)(() => work({ timeRemaining: () => 50 })),
    },
    NativeDOMCxx: { linkRootNode: () => ({}) },
    ExceptionsManager: { reportException: ({ isFatal, message }) => errors.push({ isFatal, message }) },
    RNCAsyncStorage: {
      multiGet: (keys, done) =>
        done(
          null,
          keys.map(key => [key, null]),
        ),
      ...doing('multiSet multiRemove', (_given, done) => done(null)),
    },
    RNPermissions: {
      checkMultiple: async () => ({}),
      checkNotifications: async () => ({ status: 'denied', settings: {} }),
      check: async () => 'denied',
    },
    NitroModules: {
      install: () =>
        void (globalThis.NitroModulesProxy = {
          createHybridObject: name => storage[name] ?? every(() => nothing),
        }),
    },
    WorkletsModule: {
      installTurboModule: () => (globalThis.__workletsModuleProxy = every(() => () => ({}))),
      start: nothing,
    },
    ReanimatedModule: { installTurboModule: () => false },
  };
  const absent =
    /^(Native(Performance|Intersection|Mutation|RNFB|Fantom|ViewTr|Unimodule)|EXDev|ExpoGo|ExpoDom|ExpoModulesCore|PlatformLocal|RNC_|BugRep)/;
  const moduleOf = name => {
    if (typeof name !== 'string' || absent.test(name)) return null;
    const known = (modules[name] ??= {});
    const answer = (...given) => given.find(one => typeof one === 'function')?.(false);
    const rest = /FeatureFlags/.test(name) ? nothing : name.startsWith('Access') ? answer : later;
    return every(key =>
      key in known || typeof key === 'symbol' || key === 'then'
        ? known[key]
        : key === 'getConstants'
          ? () => constants[name] ?? {}
          : /^on[A-Z]/.test(key)
            ? () => ({ remove: nothing })
            : rest,
    );
  };
  globalThis.__turboModuleProxy = moduleOf;
  globalThis.nativeModuleProxy = every(moduleOf);

  class EventEmitter {
    addListener() {
      return { remove: nothing };
    }
    removeListener() {}
    removeAllListeners() {}
    emit() {}
    release() {}
  }
  class NativeRequest extends EventEmitter {
    start = async () => {
      throw new Error('offline');
    };
  }
  const locale = { languageTag: 'en-BE', languageCode: 'en', regionCode: 'BE' };
  const expoModules = {
    ExpoFetchModule: { NativeRequest },
    ExpoLocalization: { getLocales: () => [locale], getCalendars: () => [{ timeZone: 'Europe/Brussels' }] },
    ExponentConstants: { manifest: { version: '1.0.0' } },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: false }) },
    ExpoCrypto: { getRandomValues: array => array.fill(7), randomUUID: () => 'uuid' },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: async () => [] },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    FileSystem: {
      documentDirectory: 'file:///files/',
      cacheDirectory: 'file:///cache/',
      info: () => ({ exists: false }),
      FileSystemDirectory: class {
        constructor(uri) {
          this.uri = uri;
        }
        validatePath() {}
      },
    },
  };
  const expoModuleOf = name => {
    if (!/^(Expo|EAS|FileSystem|Notifications)/.test(name) || absent.test(name)) return undefined;
    const known = Object.assign(new EventEmitter(), { __expo_module_name__: name }, expoModules[name]);
    return every(key => {
      if (key in known || typeof key === 'symbol') return known[key];
      if (/^[A-Z][a-z]/.test(key)) return class extends EventEmitter {};
      return key.endsWith('Async')
        ? later
        : /^[a-z]+[A-Z]/.test(key) && !/^(native|application|launch|manifest|is)/.test(key)
          ? nothing
          : undefined;
    });
  };
  globalThis.expo = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    modules: every(expoModuleOf),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    uuidv4: () => 'uuid',
  };

  const textOf = ({ props, children }) => (props.text ?? '') + children.map(textOf).join(' ');
  const find = (views, label) =>
    views.flatMap(one => [
      ...find(one.children, label),
      ...(one.props.onClick && textOf(one).trim() === label ? [one] : []),
    ]);
  globalThis.phone = {
    start: () => RN$AppRegistry.runApplication('main', { rootTag: 1, fabric: true }, 0),
    /** Runs the next timer that is due within this time, in milliseconds. */
    live: until => {
      const [id, timer] = [...timers].sort(([, one], [, other]) => one.due - other.due)[0] ?? [];
      if (!timer || timer.due > until) return false;
      time = Math.max(time, timer.due);
      if (timer.every) timer.due += timer.every;
      else timers.delete(id);
      timer.work();
      return true;
    },
    press: label => handle(find(screen, label)[0].instance, 'topClick', {}),
    text: () => screen.map(textOf).join(' ').replace(/\s+/g, ' '),
    errors,
  };
})();
