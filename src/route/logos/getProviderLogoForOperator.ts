import type { TransportOperator } from '@/backend/graphqlOperations';
import type { Icon } from '@/shared/icons';
import { generic, logos } from './operators';

/** Unknown operators get a general logo. */
export const getProviderLogoForOperator = (operator?: TransportOperator | null): Icon =>
  (operator && logos[operator]) || generic;
