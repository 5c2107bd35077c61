import { formatISO } from 'date-fns';
import { logEvent } from '@/telemetry/analytics';
import type { Visualisation } from './dateTimeStrings';

/** Logs that another date or time was chosen. */
export const logDateChoice = (board: 'LINE' | 'STOP', date: Date, visualisation: Visualisation) => {
  const event = `PRESS_EDIT_${board}_SCREEN`;
  if (visualisation === 'date') void logEvent(event, { date: formatISO(date) });
  else void logEvent(`${event}_${visualisation.toUpperCase()}`);
};
