import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent } from '@/utils/translate';

/** The start or end of a ticket's validity. */
export const momentText = (moment?: string | null) =>
  moment ? format(moment, 'd MMM yyyy - H:mm', { locale: getLocaleForCurrent() }) : '-';
