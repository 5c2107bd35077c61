import { Vibration } from 'react-native';

/** Milliseconds, or on Android a pattern of pauses and vibrations. */
export const vibrate = (pattern: number | number[], repeat = false) => Vibration.vibrate(pattern, repeat);

export const stopVibration = () => Vibration.cancel();
