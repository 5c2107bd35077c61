import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { usePermissionPages } from '@/navigation/usePermissionPages';
import { Markdown } from '@/shared/Markdown';
import { Text } from '@/shared/Text';
import { isNotificationConsentGiven, isPersonalizedTravelConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { ConsentsMoreInformation } from './ConsentsMoreInformation';
import {
  NotificationConsentPermissionCheck,
  type PermissionCheck,
} from './NotificationConsentPermissionCheck';
import { NotificationWarning } from './NotificationWarning';
import { updatePersonalizedTravelConsent } from './saveConsents';
import { ConsentCard } from './travelInformation/ConsentCard';
import { Page, Ways, BellHeader } from './travelInformation/parts';

/** "MORE": on its own screen. "LINK_PIVEX": as a step after linking a smart card. */
export type PersonalTravelInformationMode = 'MORE' | 'LINK_PIVEX';

export interface PersonalTravelInformationSettingHandle {
  /** Resolves when all following dialogs are answered. */
  setPersonalizedTravelConsent: (given: boolean) => Promise<void>;
}

interface Props {
  mode: PersonalTravelInformationMode;
  ref?: Ref<PersonalTravelInformationSettingHandle>;
}

const events: Record<PersonalTravelInformationMode, string> = {
  MORE: 'PRESS_REISINFO_TOGGLE_VIAMORE',
  LINK_PIVEX: 'PRESS_ACCEPT_REISINFO_AFTERLINK',
};

/** Explains notifications about the traveller's usual lines and stops, with a switch for the consent. */
export const PersonalTravelInformationSetting = ({ mode, ref }: Props) => {
  const { openPermissions, openConsents } = usePermissionPages();
  const check = useRef<PermissionCheck>(null);
  const isGiven = useAppSelector(isPersonalizedTravelConsentGiven);
  const hasConsent = useAppSelector(isNotificationConsentGiven);
  const hasPermission = useAppSelector(preferencesSelectors.hasNotificationPermission);
  const isMore = mode === 'MORE';

  // The switch shows the stored value, and during an update the chosen one.
  const [known, setKnown] = useState(isGiven);
  const [wantsNotifications, setWantsNotifications] = useState(isGiven);
  if (known !== isGiven) {
    setKnown(isGiven);
    setWantsNotifications(isGiven);
  }

  const update = async (given: boolean) => {
    void logEvent(events[mode]);
    updatePersonalizedTravelConsent(given);
    if (given) await check.current?.checkNotificationConsentPermission();
    setWantsNotifications(given);
  };
  useImperativeHandle(ref, () => ({ setPersonalizedTravelConsent: update }));

  const mend = hasConsent ? openPermissions : openConsents;

  return (
    <>
      {isMore && wantsNotifications && !(hasConsent && hasPermission) && (
        <NotificationWarning
          text={t(
            hasConsent
              ? 'settings_notifications_no_notification_permission'
              : 'settings_notifications_no_notification_consent',
          )}
          onPress={mend}
        />
      )}
      <Page>
        {!isMore && <BellHeader />}
        <Markdown
          content={t(
            isMore ? 'personal_travel_information_logged_in' : 'personal_travel_information_link_pivex',
          )}
        />
        <Ways />
        {isMore && <ConsentCard isGiven={isGiven} onChange={given => void update(given)} />}
        <Text small light>
          {t('personal_travel_information_enable_push_hint')}
        </Text>
        <ConsentsMoreInformation small light />
      </Page>
      <NotificationConsentPermissionCheck ref={check} />
    </>
  );
};
