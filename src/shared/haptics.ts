import { Platform } from 'react-native';
import { playHaptic } from '@/device/haptics';

const isAndroid = Platform.OS === 'android';

export const hapticSuccess = () => playHaptic(isAndroid ? 'effectDoubleClick' : 'notificationSuccess');

export const hapticStartDrag = () => playHaptic(isAndroid ? 'effectClick' : 'impactHeavy');
