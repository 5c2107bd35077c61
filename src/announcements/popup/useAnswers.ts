import { useNavigate } from '@/navigation/navigation';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { DIALOG_CLOSE_MS } from '@/shared/dialogClosed';
import { useAppDispatch } from '@/store/hooks';
import { preferencesActions } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { screenOf, type ChangeEvent, type Subject } from '../changes/kinds';
import type { CallToAction } from './callToAction';

const CONFIRM_AFTER = 1000;

/**
 * The actions of the pop-up's buttons. Each marks all changes as read, which closes the pop-up; the screens open
 * afterwards, so nothing here may depend on the mounted component.
 */
export const useAnswers = ({ stop, line }: Subject, markAllAsRead: () => void) => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const { presentMessage } = useNotificationManager();
  const events = `PRESS_MODAL_CHANGESFOR${stop ? 'STOP' : 'LINE'}`;

  const close = () => {
    void logEvent(`${events}_CLOSE`);
    markAllAsRead();
  };

  const press = (event: ChangeEvent, action: CallToAction) => {
    markAllAsRead();
    if (action === 'ok') return;
    void logEvent(action === 'lines' ? 'PRESS_MODAL_ALTERNATIVE_LINES' : `${events}_READMORE`);
    const screen = screenOf(event, { stop, line });
    if (screen) setTimeout(() => navigate(screen.name, screen.params), DIALOG_CLOSE_MS);
  };

  const showNoMore = () => {
    setTimeout(() => {
      presentMessage({
        title: t('announcement_popups_disabled_title'),
        message: t('announcement_popups_disabled_message'),
      });
      dispatch(preferencesActions.setShowAnnouncementsPopups(false));
    }, CONFIRM_AFTER);
    void logEvent(`${events}_NOT_AGAIN`);
    markAllAsRead();
  };

  return { close, press, showNoMore };
};
