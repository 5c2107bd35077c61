import { ENABLE_TOLVIA } from '@/config/buildConfig';
import { isFeatureEnabled } from '@/store/featureToggles';
import type { RootState } from '@/store/state';

/** Whether this version of the app has the joint ticket, and whether it is switched on. */
export const isTolviaEnabled = (state: RootState) => ENABLE_TOLVIA && isFeatureEnabled('tolvia')(state);
