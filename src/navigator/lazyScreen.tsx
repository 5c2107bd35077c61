import { Suspense, useState, type ComponentType, type ReactNode } from 'react';
import { reload } from '@/device/updates';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { lazyWithRetry, untilLoaded } from '@/shared/lazyWithRetry';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { SceneContainer } from '@/shared/SceneContainer';
import { useIsPast } from '@/shared/useIsPast';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { ScreenBoundary } from './ScreenBoundary';

// oxlint-disable-next-line typescript/no-explicit-any -- the parameters of a screen are checked where it is opened
export type ScreenComponent = ComponentType<any> & { preload?: () => Promise<unknown> };

/** A screen that loads when it is first opened, or before that when somebody knows that it will be. */
export const screen = (load: () => Promise<ScreenComponent>): ScreenComponent => {
  let loaded: ScreenComponent | undefined;
  let loading: Promise<ScreenComponent> | undefined;
  const start = async () => {
    loaded = await (loading ??= untilLoaded(load));
    return loaded;
  };
  const Late = lazyWithRetry(start);
  // What is there shows at once: React would hold a late screen back for a third of a second.
  const Screen = (props: object) => {
    const [Component] = useState(() => loaded ?? Late);
    return <Component {...props} />;
  };
  return Object.assign(Screen, { preload: start });
};

/**
 * Most screens load in a blink: only a long wait shows an indicator, and offline why it takes so long. A screen that
 * still isn't there then may need a new start.
 */
const Loading = () => {
  const { isConnected } = useNetworkInfo();
  const isLong = useIsPast(300);
  const isTooLong = useIsPast(15_000) && isConnected;
  return (
    <SceneContainer style={{ justifyContent: 'center' }}>
      {isLong && isConnected && !isTooLong && <LoadingIndicator />}
      {isLong && !isConnected && <ErrorNotice />}
      {isTooLong && <ErrorNotice error="unknown" retry={reload} retriesOnReconnect={false} />}
    </SceneContainer>
  );
};

interface Layout {
  route: { params?: object };
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactNode;
}

/** Stands around every screen of a stack. */
export const screenLayout = ({ route, navigation, children }: Layout) => (
  <ScreenBoundary subject={route.params} onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
    <Suspense fallback={<Loading />}>{children}</Suspense>
  </ScreenBoundary>
);
