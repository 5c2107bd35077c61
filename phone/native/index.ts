import { setInBackground } from './appState';
import { setBluetooth, setVehiclesInRange } from './beacons';
import { moveClock } from './clock';
import { countRequests, setOnline } from './connection';
import { guard } from './events';
import { machine } from './machine';
import { readMaps } from './maps';
import './modules';
import { tapNotification } from './notifications';
import { openByIcon } from './payments';
import { setPermission } from './permissions';
import { setLocationServices, setPosition } from './positions';
import { press, pressBack, readDrawings, readScreen, type } from './screen';
import { readStores } from './storage';
import { openLink } from './system';

interface AppGlobals {
  RN$AppRegistry: { runApplication: (name: string, options: object, mode: number) => void };
  RN$stopSurface: (rootTag: number) => void;
}

moveClock(machine.ahead);

Object.assign(globalThis, {
  global: globalThis,
  window: globalThis,
  RN$Bridgeless: true,
  // Journeys press faster than people do.
  countsEveryPress: true,
  nativeLoggingHook: (text: string, level: number) =>
    machine.log(text, ['debug', 'info', 'warn', 'error'][level] ?? 'error'),
});

/** What a traveller does with the phone. `press` and `type` return whether there was something to use. */
export const phone = {
  start: () =>
    guard(() => {
      const { RN$AppRegistry: app } = globalThis as unknown as AppGlobals;
      app.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }, 0);
    }),
  readScreen,
  readDrawings,
  readMaps,
  press,
  type,
  pressBack,
  openLink,
  openByIcon,
  tapNotification,
  setInBackground,
  /** Ends all screens of the app in the background. On Android its scripts live on for a while. */
  sweepAway: () => guard(() => (globalThis as unknown as AppGlobals).RN$stopSurface(1)),
  setOnline,
  setPosition,
  setPermission,
  setLocationServices,
  setBluetooth,
  setVehiclesInRange,
  /** Changes its clock by this many milliseconds, as by hand. */
  moveClock,
  countRequests,
  readStores,
};
export type NativePhone = typeof phone;

Object.assign(globalThis, { phone });
