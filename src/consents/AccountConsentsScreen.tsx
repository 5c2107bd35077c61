import type { ScreenProps } from '@/navigation/navigation';
import { Consents } from './list/Consents';

export const AccountConsentsScreen = ({ route }: ScreenProps<'AccountConsents'>) => (
  <Consents consents="ACCOUNT" mode={route.params.mode} />
);
