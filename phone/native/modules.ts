import { absentModules } from './absent';
import { animationModules } from './animations';
import { appStateModules } from './appState';
import { beaconModules } from './beacons';
import { browserModules } from './browser';
import { connectionModules } from './connection';
import { dialogModules } from './dialogs';
import { EventEmitter, NativeModule, SharedObject } from './expo';
import { factModules } from './facts';
import { fileModules } from './files';
import { libraryModules } from './libraries';
import { machine } from './machine';
import { mapModules } from './maps';
import { nothing } from './nothing';
import { notificationModules } from './notifications';
import { paymentModules } from './payments';
import { permissionModules } from './permissions';
import { positionModules } from './positions';
import { requestModules } from './requests';
import { soundModules } from './sounds';
import { storageModules } from './storage';
import { systemModules } from './system';
import { timerModules } from './timers';
import { viewModules } from './views';

/** By the names that libraries use. `null` means that this phone has no such module. */
const modules: Record<string, object | null> = {
  ...absentModules,
  ...animationModules,
  ...appStateModules,
  ...beaconModules,
  ...browserModules,
  ...connectionModules,
  ...dialogModules,
  ...factModules,
  ...fileModules,
  ...libraryModules,
  ...mapModules,
  ...notificationModules,
  ...paymentModules,
  ...permissionModules,
  ...positionModules,
  ...requestModules,
  ...soundModules,
  ...storageModules,
  ...systemModules,
  ...timerModules,
  ...viewModules,
  // All flags have their defaults.
  NativeReactNativeFeatureFlagsCxx: {},
};

const missing = new Set<string>();
const find = (name: string) => {
  const module = modules[name];
  if (module === undefined && !missing.has(name)) {
    missing.add(name);
    machine.fail(`The native module ${name} is missing`);
  }
  return module;
};

/** What every module of React Native has. */
const common = { getConstants: () => ({}), addListener: nothing, removeListeners: nothing };
const findForReact = (name: string) => {
  const module = find(name);
  return module && !(module instanceof NativeModule) ? { ...common, ...module } : null;
};
const findForExpo = (name: string) => {
  const module = modules[name];
  return module instanceof NativeModule ? Object.assign(module, { __expo_module_name__: name }) : undefined;
};

const byName = (get: (name: string) => unknown) =>
  new Proxy({}, { get: (_, name) => (typeof name === 'string' ? get(name) : undefined), has: () => true });

Object.assign(globalThis, {
  __turboModuleProxy: findForReact,
  nativeModuleProxy: byName(findForReact),
  expo: {
    modules: byName(findForExpo),
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef: SharedObject,
    uuidv4: machine.randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    reloadAppAsync: async () => machine.log('The app asks to be restarted', 'info'),
  },
});
