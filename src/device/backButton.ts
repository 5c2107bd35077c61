import { BackHandler } from 'react-native';

/** Handlers are asked from the newest to the oldest until one answers that it took the press. */
export const addBackButtonListener = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
