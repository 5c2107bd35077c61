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
 * The phone's own alert for what comes by itself: it waits until no other dialog shows. What answers a press comes at
 * once, by `showAlert`: the dialog with the button may be waiting for it.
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

/** Stands once in the app, and takes the place in the queue of dialogs for each alert. */
export const SystemAlerts = () => {
  const first = useSyncExternalStore(listeners.add, getFirst, getFirst);
  const isItsTurn = useModalBoolean(first !== undefined);
  useEffect(() => {
    if (first && isItsTurn) show(first);
  }, [first, isItsTurn]);
  return null;
};
