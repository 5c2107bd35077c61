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

/** A screen whose code is loaded when it is first opened, or by `preload`. */
export const screen = (load: () => Promise<ScreenComponent>): ScreenComponent => {
  let loaded: ScreenComponent | undefined;
  let loading: Promise<ScreenComponent> | undefined;
  const start = async () => {
    loaded = await (loading ??= untilLoaded(load));
    return loaded;
  };
  const Late = lazyWithRetry(start);
  // Renders a loaded screen at once: `Suspense` would delay it by a third of a second.
  const Screen = (props: object) => {
    const [Component] = useState(() => loaded ?? Late);
    return <Component {...props} />;
  };
  return Object.assign(Screen, { preload: start });
};

/**
 * Most screens load quickly, so the indicator appears after a delay. Offline, an explanation follows once a lost file has
 * been retried. After a long wait it offers to restart the app.
 */
const LoadingState = () => {
  const { isConnected } = useNetworkInfo();
  const isLong = useIsPast(300);
  const isLost = useIsPast(3000);
  const isTooLong = useIsPast(15_000);
  if (!isLong) return null;
  if (!isConnected && isLost) return <ErrorNotice />;
  return isTooLong ? (
    <ErrorNotice error="unknown" retry={reload} retriesOnReconnect={false} />
  ) : (
    <LoadingIndicator />
  );
};

const Loading = () => (
  <SceneContainer style={{ justifyContent: 'center' }}>
    <LoadingState />
  </SceneContainer>
);

interface Layout {
  route: { params?: object };
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactNode;
}

/** Wraps every screen of a stack. */
export const screenLayout = ({ route, navigation, children }: Layout) => (
  <ScreenBoundary subject={route.params} onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
    <Suspense fallback={<Loading />}>{children}</Suspense>
  </ScreenBoundary>
);
