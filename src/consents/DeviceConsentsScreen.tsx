import type { ScreenProps } from '@/navigation/navigation';
import { Consents } from './list/Consents';

export const DeviceConsentsScreen = ({ route }: ScreenProps<'DeviceConsents'>) => (
  <Consents consents="DEVICE" mode={route.params.mode} />
);
