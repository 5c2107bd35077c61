import { format, safeParseISO } from '@/utils/dateUtils';

/** The time of day where the vehicles run; nothing for a time that cannot be read. */
export const clockTime = (timestamp?: string | null) => {
  const moment = safeParseISO(timestamp);
  return moment ? format(moment, 'HH:mm') : '';
};
