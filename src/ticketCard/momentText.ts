import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent } from '@/utils/translate';

/** When a ticket begins or ends, as its details tell it. */
export const momentText = (moment?: string | null) =>
  moment ? format(moment, 'd MMM yyyy - H:mm', { locale: getLocaleForCurrent() }) : '-';
