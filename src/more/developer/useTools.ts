import { getConfigType } from '@/config/remoteConfig';
import { resetSeenLineAnnouncements } from '@/line/store';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { playDigitalTravelBeep } from '@/shared/playDigitalTravelBeep';
import { resetSeenStopAnnouncements } from '@/stop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { captureException } from '@/telemetry/analytics';
import { triggerNativeCrash } from '@/telemetry/sentry';
import type { DeveloperRow } from './DeveloperItem';

const sample = {
  title: '⚠️ Je rit rijdt niet',
  message: 'Lijn 4 Station - Zuidpark van 8.12 uur aan halte Stadsplein rijdt vandaag niet.',
  userInfo: { stopId: '303058' },
};

/** The developers' screens and actions. */
export const useTools = () => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const { presentNotification } = useNotificationManager();
  const letter = useAppSelector(preferencesSelectors.getBackendForFrontendEnv);

  const tools: DeveloperRow[] = [
    {
      id: 'SETTINGS_NFC_DEBUG',
      text: 'Scan PIVEX NFC',
      leadsOn: true,
      onPress: () => navigate(Screens.LINK_SUBSCRIPTION_NFC_DEBUG),
    },
    {
      id: 'SETTINGS_VIEW_STORE',
      text: 'View store',
      leadsOn: true,
      onPress: () => navigate(Screens.VIEW_STORE),
    },
    {
      id: 'SETTINGS_ERROR_SELF_THROWN',
      text: 'test uncaught thrown error',
      onPress: () => {
        throw new Error('Error thrown from settings!');
      },
    },
    { id: 'SETTINGS_ERROR_NATIVE_CRASH', text: 'test native error', onPress: triggerNativeCrash },
    {
      id: 'SETTINGS_ERROR_CAPTURE_EXCEPTION',
      text: 'test capture exception',
      onPress: () =>
        void captureException(new Error('Custom capture exception from settings'), {
          tags: { myCustomRef: '123' },
        }),
    },
    {
      id: 'SETTINGS_REMOTE_CONFIG',
      text: 'Environments',
      value: `RC ${getConfigType()} / BFF ${letter}`,
      leadsOn: true,
      onPress: () => navigate(Screens.CHOOSE_REMOTE_CONFIG),
    },
    {
      id: 'TEST_IN_APP_NOTIF',
      text: 'Show a random notification',
      onPress: () => presentNotification(sample),
    },
    { id: 'TEST_MOPINION', text: 'Test Mopinion' },
    { id: 'TEST_SOUND', text: 'Test Digital Travel beep', onPress: playDigitalTravelBeep },
    {
      id: 'RESET_TICKET_HISTORY_WIZARD',
      text: 'Reset Ticket History Wizard',
      onPress: () => dispatch(preferencesActions.setHasSeenTicketHistoryHelp(false)),
    },
  ];

  return {
    tools,
    bluetooth: {
      id: 'SETTINGS_BLUETOOTH_DEBUG',
      text: 'Bluetooth',
      leadsOn: true,
      onPress: () => navigate(Screens.BLUETOOTH),
    },
    tripContext: {
      id: 'SETTINGS_TRIP_CONTEXT_DEBUG',
      text: 'Trip context',
      leadsOn: true,
      onPress: () => navigate(Screens.TRIP_CONTEXT_DEBUG),
    },
    announcements: {
      id: 'RESET_SEEN_ANNOUNCEMENT_MODALS',
      text: 'Reset seen announcement modals',
      onPress: () => {
        dispatch(resetSeenLineAnnouncements());
        dispatch(resetSeenStopAnnouncements());
      },
    },
  };
};
