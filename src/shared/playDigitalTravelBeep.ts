import { Platform } from 'react-native';
import { playCheckIn } from '@/device/sound';

/** Says that a boarding is registered. An iPhone plays louder than others. */
export const playDigitalTravelBeep = () => playCheckIn(Platform.OS === 'ios' ? 0.03 : 0.1);
