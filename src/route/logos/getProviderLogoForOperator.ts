import type { TransportOperator } from '@/backend/graphqlOperations';
import type { Icon } from '@/shared/icons';
import { generic, logos } from './operators';

/** An operator that this version of the app doesn't know yet has the general logo. */
export const getProviderLogoForOperator = (operator?: TransportOperator | null): Icon =>
  (operator && logos[operator]) || generic;
