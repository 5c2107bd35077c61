import { openSettings } from '@/store/devicePermissions';
import { isIOS } from '@/store/deviceInfo';
import { isFeatureEnabled, isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions as actions, preferencesSelectors } from '@/store/preferences';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { t } from '@/utils/translate';
import { ListGroup } from './settings/ListGroup';
import { ListItem } from './settings/ListItem';
import { NotificationWarning } from '@/consents/NotificationWarning';
import { PopupExample } from './settings/PopupExample';
import { SettingsPage } from './settings/SettingsPage';
import { GroupTitle, Note, Value } from './settings/SettingsTexts';
import { SwitchItem } from './settings/SwitchItem';
import { derriveDepartureAlertTimeText } from './settings/derriveDepartureAlertTimeText';

/** On Android, reminders need the permission for exact alarms. */
const useExactAlarmGate = () => {
  const mayPlan = useAppSelector(preferencesSelectors.hasScheduleExactAlarmPermission);
  return (act: () => void) => {
    if (mayPlan) act();
    else if (!isIOS()) openSettings('alarms');
  };
};

export const NotificationSettingsScreen = () => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const passGate = useExactAlarmGate();
  const mayNotify = useAppSelector(preferencesSelectors.hasNotificationPermission);
  const alertTime = useAppSelector(preferencesSelectors.getDepartureAlertTime);
  const tellsUsedTickets = useAppSelector(preferencesSelectors.isPushNotificationsEnabledForActiveTickets);
  const beeps = useAppSelector(preferencesSelectors.isBeepOnCheckinEnabled);
  const showsPopups = useAppSelector(preferencesSelectors.getShowAnnouncementsPopups);
  const hasBoarding = useAppSelector(isFeatureEnabled('digital_travel'));
  const hasPopups = useAppSelector(isFeatureEnabledLegacy('show_announcement_popups'));

  return (
    <SettingsPage noTopPadding>
      <AccessibilityFocuser>
        {!mayNotify && (
          <NotificationWarning
            text={t('settings_notifications_no_notification_permission')}
            onPress={() => navigate(Stacks.PERMISSIONS, { screen: Screens.PERMISSIONS })}
          />
        )}
        <GroupTitle>{t('settings_notifications_route_guidance')}</GroupTitle>
      </AccessibilityFocuser>
      <ListGroup>
        <ListItem
          id="SETTINGS_DEP_ALERT_TIME"
          text={t('departure_alert_time')}
          accessibilityHint={t('acc_option_change_time_of_notification_hint')}
          renderCustom={() => <Value>{derriveDepartureAlertTimeText(alertTime)}</Value>}
          showChevron
          showBottomSeparator={false}
          onPress={() => passGate(() => navigate(Screens.DEPARTURE_ALERT_TIME))}
        />
      </ListGroup>
      <Note>{t('settings_notifications_departure_notification')}</Note>

      <GroupTitle>{t('settings_notifications_tickets_and_subscriptions')}</GroupTitle>
      <ListGroup>
        <SwitchItem
          id="SETTINGS_ACTIVE_TICKET_PUSH"
          text={t('settings_tickets_used_notification')}
          value={tellsUsedTickets}
          onChange={value =>
            passGate(() => dispatch(actions.setEnablePushNotificationForActiveTicket(value)))
          }
          showBottomSeparator={false}
        />
      </ListGroup>
      <Note>{t('settings_tickets_used_notification_hint')}</Note>

      {hasBoarding && (
        <>
          <ListGroup style={{ marginTop: 24 }}>
            <SwitchItem
              id="SETTINGS_DIGITAL_TRAVEL_BEEP"
              text={t('digital_travel_beep_setting_menu_item')}
              value={beeps}
              onChange={value => dispatch(actions.setBeepOnCheckin(value))}
              showBottomSeparator={false}
            />
          </ListGroup>
          <Note>{t('digital_travel_beep_setting_explanation')}</Note>
        </>
      )}

      {hasPopups && (
        <>
          <GroupTitle>{t('settings_notifications_network_changes')}</GroupTitle>
          <ListGroup>
            <SwitchItem
              text={t('settings_show_announcements_popups')}
              value={showsPopups}
              onChange={value => dispatch(actions.setShowAnnouncementsPopups(value))}
              showBottomSeparator={false}
            />
          </ListGroup>
          <Note>{t('settings_announcements_popups_hint')}</Note>
          <PopupExample />
        </>
      )}
    </SettingsPage>
  );
};
