import type { ScreenProps } from '@/navigation/navigation';
import { Consents } from './list/Consents';

export const ConsentsSettingsScreen = ({ route }: ScreenProps<'ConsentsSettings'>) => (
  <Consents consents="BOTH" mode={route.params.mode} />
);
