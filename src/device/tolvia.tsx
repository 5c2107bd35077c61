import { createElement } from 'react';
import {
  NativeEventEmitter,
  NativeModules,
  requireNativeComponent,
  type NativeModule,
  type ViewProps,
} from 'react-native';
import type { TolviaEvents, TolviaSdk } from './types/tolvia';

export type * from './types/tolvia';

const native = () => (NativeModules as { Tolvia?: TolviaSdk & NativeModule }).Tolvia;

/** The partner's software is only part of some builds. */
export const isTolviaAvailable = () => Boolean(native());

/** Every call rejects in a build without the software. */
export const Tolvia = new Proxy({} as TolviaSdk, {
  get:
    (_, name: keyof TolviaSdk) =>
    async (...given: unknown[]) => {
      const sdk = native();
      if (!sdk) throw Object.assign(new Error('Not available on this phone'), { code: 'not-available' });
      return (sdk[name] as (...values: unknown[]) => unknown)(...given);
    },
});

export const tolviaEventEmitter = {
  addListener: <Name extends keyof TolviaEvents>(
    name: Name,
    listener: (event: TolviaEvents[Name]) => void,
  ): (() => void) => {
    const sdk = native();
    if (!sdk) return () => undefined;
    const subscription = new NativeEventEmitter(sdk).addListener(name, listener as () => void);
    return () => subscription.remove();
  },
};

const makeCamera = () => requireNativeComponent<ViewProps>('TolviaCamera');
let camera: ReturnType<typeof makeCamera> | undefined;
/** Created on first use: it doesn't exist in a build without the software, and can't be registered twice. */
const getCamera = () => (camera ??= makeCamera());

/** Scans the code in a vehicle for the current validation. */
export const TolviaCamera = (props: Pick<ViewProps, 'style'>) =>
  isTolviaAvailable() ? createElement(getCamera(), props) : null;
