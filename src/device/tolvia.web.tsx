import { lazy, Suspense } from 'react';
import type { ViewProps } from 'react-native';
import { phone } from './simulated/phone';
import type { TolviaEvents, TolviaLanguage, TolviaSdk } from './types/tolvia';

export type * from './types/tolvia';

/**
 * The partner's software doesn't run in a page: this one uses a service of the local network, and is loaded on the
 * first call.
 */
const load = () => import('./simulated/tolvia/sdk');

export const isTolviaAvailable = () => phone.state.hasTolvia;

let language: TolviaLanguage = 'nl';

export const Tolvia = new Proxy({} as TolviaSdk, {
  get:
    (_, name: keyof TolviaSdk) =>
    async (...given: unknown[]) => {
      if (name === 'setLanguage') {
        [language] = given as [TolviaLanguage];
        return undefined;
      }
      if (!isTolviaAvailable())
        throw Object.assign(new Error('Not available on this phone'), { code: 'not-available' });
      const { sdkIn } = await load();
      return (sdkIn(language)[name] as (...values: unknown[]) => unknown)(...given);
    },
});

export const tolviaEventEmitter = {
  addListener: <Name extends keyof TolviaEvents>(
    _name: Name,
    listener: (event: TolviaEvents[Name]) => void,
  ): (() => void) => {
    let isOver = false;
    let stop: (() => void) | undefined;
    void load().then(({ listen }) => {
      if (!isOver) stop = listen(listener);
    });
    return () => {
      isOver = true;
      stop?.();
    };
  },
};

const Camera = lazy(async () => ({ default: (await import('./simulated/tolvia/Camera')).Camera }));

export const TolviaCamera = (props: Pick<ViewProps, 'style'>) => (
  <Suspense fallback={null}>
    <Camera {...props} />
  </Suspense>
);
