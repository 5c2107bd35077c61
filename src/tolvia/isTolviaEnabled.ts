import { ENABLE_TOLVIA } from '@/config/buildConfig';
import { isFeatureEnabled } from '@/store/featureToggles';
import type { RootState } from '@/store/state';

/** Whether this build contains the joint ticket and the feature is on. */
export const isTolviaEnabled = (state: RootState) => ENABLE_TOLVIA && isFeatureEnabled('tolvia')(state);
