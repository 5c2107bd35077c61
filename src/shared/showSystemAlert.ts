import { useEffect, useSyncExternalStore } from 'react';
import { showAlert, type AlertButton } from '@/device/alert';
import { createListeners } from '@/utils/createListeners';
import { useModalBoolean } from './useModalBoolean';

interface SystemAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

let waiting: SystemAlert[] = [];
const listeners = createListeners();
const getFirst = () => waiting[0];

const change = (alerts: SystemAlert[]) => {
  waiting = alerts;
  listeners.call();
};

/**
 * Queues a system alert until no dialog is open. For alerts that aren't the result of a press; those use `showAlert`,
 * since the dialog with the pressed button may still be open.
 */
export const showSystemAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
): void => change([...waiting, { title, message, buttons }]);

const show = (alert: SystemAlert) => {
  const leave = () => change(waiting.filter(other => other !== alert));
  const buttons = alert.buttons.map(button => ({
    ...button,
    onPress: () => {
      leave();
      button.onPress?.();
    },
  }));
  showAlert(alert.title, alert.message, buttons);
};

/** Rendered once in the app: puts the alerts in the queue of dialogs. */
export const SystemAlerts = () => {
  const first = useSyncExternalStore(listeners.add, getFirst, getFirst);
  const isItsTurn = useModalBoolean(first !== undefined);
  useEffect(() => {
    if (first && isItsTurn) show(first);
  }, [first, isItsTurn]);
  return null;
};
