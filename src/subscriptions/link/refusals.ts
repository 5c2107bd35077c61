import type { TextKey } from '@/utils/translate';

type WayOn = 'more digits' | 'read the card' | 'say so';

const isFoundByMore = ['SUBSCRIPTIONS_NOT_UNIQUE', 'SUBSCRIPTIONS_INVALID_BIRTHDATE'];

/** What to do next if the server doesn't link a card by its number. */
export const wayOnFrom = (code: string | undefined, isLong: boolean): WayOn => {
  if (code === 'SUBSCRIPTIONS_NRN_NEEDED') return 'read the card';
  return code && !isLong && isFoundByMore.includes(code) ? 'more digits' : 'say so';
};

/** The error message below the form. */
export const refusalText = (code?: string): TextKey | undefined => {
  if (code === 'SUBSCRIPTIONS_SERVICE_UNAVAILABLE' || code === 'SUBSCRIPTIONS_SERVICE_UNKNOWN_ERROR')
    return 'link_subscription_error_unknown';
  return code && isFoundByMore.includes(code) ? 'link_subscription_error_check_input' : undefined;
};
