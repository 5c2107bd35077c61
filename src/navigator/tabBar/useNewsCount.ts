import { useInbox } from '@/inbox/useInbox';
import { moreSelectors } from '@/content/store';
import { useAppUpdateContext } from '@/shared/AppUpdateContext';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';

/** The number in the badge of the last tab. */
export const useNewsCount = () => {
  const messages = useAppSelector(moreSelectors.getUnreadMessageCountMoreTab);
  const { unreadCount } = useInbox();
  const isAirshipOn = useAppSelector(isFeatureEnabledLegacy('airship'));
  const isInboxOn = useAppSelector(isFeatureEnabledLegacy('airship_inbox'));
  const { shouldUpdate, latestVersion = '' } = useAppUpdateContext();
  const hasSeenUpdate = useAppSelector(preferencesSelectors.hasSeenUpdateMessageForVersion(latestVersion));
  const hasSeenTravelInformation = useAppSelector(moreSelectors.hasSeenPersonalTravelInformation);
  return (
    messages +
    (isAirshipOn && isInboxOn ? unreadCount : 0) +
    Number(shouldUpdate && !hasSeenUpdate) +
    Number(!hasSeenTravelInformation)
  );
};
