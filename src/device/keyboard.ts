import { Keyboard } from 'react-native';

export const dismissKeyboard = () => Keyboard.dismiss();

/** Tells how much of the window the keyboard covers, once it has come to rest; 0 when it has gone. */
export const addKeyboardListener = (listener: (height: number) => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', event => listener(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => subscriptions.forEach(subscription => subscription.remove());
};

/** Whether the focus has just been moved with the Tab key: only passing by, perhaps. */
export const isWalkingByKey = () => false;
