import { lazy, Suspense, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { SceneContainer } from '@/shared/SceneContainer';
import { createLogger } from '@/utils/logger';

const logger = createLogger('screens');
const RETRY_AFTER = 2000;

// oxlint-disable-next-line typescript/no-explicit-any -- the parameters of a screen are checked where it is opened
export type ScreenComponent = ComponentType<any> & { preload?: () => Promise<unknown> };

/** Without a connection a screen's file cannot come: it is asked for until it does. */
const untilLoaded = async (load: () => Promise<ScreenComponent>): Promise<ScreenComponent> => {
  try {
    return await load();
  } catch (error) {
    logger.warn('A screen could not be loaded', error);
    await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    return untilLoaded(load);
  }
};

/** A screen that loads when it is first opened, or before that when somebody knows that it will be. */
export const screen = (load: () => Promise<ScreenComponent>): ScreenComponent => {
  let loaded: ScreenComponent | undefined;
  let loading: Promise<ScreenComponent> | undefined;
  const start = async () => {
    loaded = await (loading ??= untilLoaded(load));
    return loaded;
  };
  const Late = lazy(async () => ({ default: await start() }));
  // What is there shows at once: React would hold a late screen back for a third of a second.
  const Screen = (props: object) => {
    const [Component] = useState(() => loaded ?? Late);
    return <Component {...props} />;
  };
  return Object.assign(Screen, { preload: start });
};

/** Most screens load in a blink: only a long wait shows an indicator. */
const Loading = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return (
    <SceneContainer style={{ justifyContent: 'center' }}>{isLong && <LoadingIndicator />}</SceneContainer>
  );
};

/** Stands around every screen of a stack. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<Loading />}>{children}</Suspense>
);
