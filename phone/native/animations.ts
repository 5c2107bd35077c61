import { guard } from './events';
import { machine, onAndroid, onIPhone } from './machine';
import { doingNothing, nothing } from './nothing';

type EndOfAnimation = (end: { finished: boolean; value: number }) => void;

/** Animations end at once. */
const animations = {
  ...doingNothing(
    'startOperationBatch',
    'finishOperationBatch',
    'createAnimatedNode',
    'updateAnimatedNodeConfig',
    'startListeningToAnimatedNodeValue',
    'stopListeningToAnimatedNodeValue',
    'connectAnimatedNodes',
    'disconnectAnimatedNodes',
    'stopAnimation',
    'setAnimatedNodeValue',
    'setAnimatedNodeOffset',
    'flattenAnimatedNodeOffset',
    'extractAnimatedNodeOffset',
    'connectAnimatedNodeToView',
    'disconnectAnimatedNodeFromView',
    'restoreDefaultValues',
    'dropAnimatedNode',
    'addAnimatedEventToView',
    'removeAnimatedEventFromView',
  ),
  startAnimatingNode: (
    _id: number,
    _node: number,
    { toValue = 0 }: { toValue?: number },
    end?: EndOfAnimation,
  ) => machine.wait(10, () => guard(() => end?.({ finished: true, value: toValue }))),
  getValue: (_node: number, tell: (value: number) => void) => tell(0),
};

/** The functions that run on the phone's other threads. There are none here. */
const otherThreads = new Proxy(
  {},
  { get: (_, name) => (name === 'getStaticFeatureFlag' ? () => false : () => ({})), has: () => true },
);

export const animationModules = {
  NativeAnimatedModule: onAndroid(animations),
  NativeAnimatedTurboModule: onIPhone(animations),
  WorkletsModule: {
    installTurboModule: () => {
      Object.assign(globalThis, { __workletsModuleProxy: otherThreads });
      return true;
    },
    start: nothing,
  },
  // The library then does without animations.
  ReanimatedModule: { installTurboModule: () => false },
  RNGestureHandlerModule: doingNothing(
    'install',
    'createGestureHandler',
    'attachGestureHandler',
    'updateGestureHandler',
    'dropGestureHandler',
    'flushOperations',
    'configureRelations',
  ),
};
