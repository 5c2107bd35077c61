import type { BoughtProduct } from '@/backend/graphqlOperations';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';

interface Options {
  /** Writes the month in full. */
  forScreenReader?: boolean;
}

const write = (moment: string, pattern: string) => format(moment, pattern, { locale: getLocaleForCurrent() });

export const getExpiryText = (
  { expires, isCloseToExpiry }: Pick<BoughtProduct, 'expires' | 'isCloseToExpiry'>,
  { forScreenReader = false }: Options = {},
) => {
  const date = expires ? write(expires, forScreenReader ? 'd MMMM yyyy HH:mm' : 'd/M/yyyy HH:mm') : '';
  return t(isCloseToExpiry ? 'ticket_expiry_warning_text' : 'ticket_activatable_until_text', { date });
};

export const getTransferredOnText = (
  { transferredOn }: Pick<BoughtProduct, 'transferredOn'>,
  { forScreenReader = false }: Options = {},
) => {
  if (!transferredOn) return undefined;
  return t('ticket_received_at_text', {
    date: write(transferredOn, forScreenReader ? 'd MMMM yyyy' : 'd/M/yyyy'),
  });
};
