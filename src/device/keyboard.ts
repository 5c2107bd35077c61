import { Keyboard } from 'react-native';

export const dismissKeyboard = () => Keyboard.dismiss();

/** Calls the listener with the height that the keyboard covers, after its animation; 0 when it is closed. */
export const addKeyboardListener = (listener: (height: number) => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', event => listener(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => subscriptions.forEach(subscription => subscription.remove());
};

/** Whether the focus was just moved with the Tab key, which is only possible in a browser. */
export const isWalkingByKey = () => false;
