import { BackHandler } from 'react-native';

/** The newest handler is called first; the first that returns true handles the press. */
export const addBackButtonListener = (handler: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
