import { ENABLE_TOLVIA } from '@/config/buildConfig';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';

/** Whether this version of the app has the joint ticket, and whether it is switched on. */
export const useIsTolviaEnabled = () => useAppSelector(isFeatureEnabled('tolvia')) && ENABLE_TOLVIA;
