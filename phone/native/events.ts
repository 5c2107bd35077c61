import { machine } from './machine';

interface ReactGlobals {
  /** React Native's handler of uncaught errors; missing until it is loaded. */
  ErrorUtils?: { reportFatalError: (error: unknown) => void };
  RN$registerCallableModule: (name: string, make: () => unknown) => void;
}
const app = globalThis as unknown as ReactGlobals;

const callable = new Map<string, () => unknown>();
app.RN$registerCallableModule = (name, make) => void callable.set(name, make);

/** Calls the app from outside. Like on phones, React Native gets the errors that nothing caught. */
export const guard = (work: () => void) => {
  try {
    work();
  } catch (error) {
    machine.fail(`Uncaught ${error instanceof Error ? error.stack : error}`);
    app.ErrorUtils?.reportFatalError(error);
  }
};

/** Sends an event of React Native's modules. Expo's modules have listeners of their own. */
export const emit = (name: string, data?: unknown) => {
  const emitter = callable.get('RCTDeviceEventEmitter')?.() as { emit: typeof emit } | undefined;
  guard(() => emitter?.emit(name, data));
};
