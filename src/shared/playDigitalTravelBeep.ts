import { Platform } from 'react-native';
import { playCheckIn } from '@/device/sound';

/** The sound for a registered boarding. Quieter on iOS, which plays it louder. */
export const playDigitalTravelBeep = () => playCheckIn(Platform.OS === 'ios' ? 0.03 : 0.1);
