import { Keyboard, Platform } from 'react-native';

export const dismissKeyboard = () => Keyboard.dismiss();

/** Tells how much of the window the keyboard covers; 0 when it has gone. */
export const addKeyboardListener = (listener: (height: number) => void) => {
  // Only iOS tells before the keyboard moves.
  const when = Platform.OS === 'ios' ? 'Will' : 'Did';
  const subscriptions = [
    Keyboard.addListener(`keyboard${when}Show`, event => listener(event.endCoordinates.height)),
    Keyboard.addListener(`keyboard${when}Hide`, () => listener(0)),
  ];
  return () => subscriptions.forEach(subscription => subscription.remove());
};

/** Whether the focus has just been moved with the Tab key: only passing by, perhaps. */
export const isWalkingByKey = () => false;
