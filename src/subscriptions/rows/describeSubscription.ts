import type { Subscription } from '@/backend/graphqlOperations';
import type { Icon } from '@/shared/icons';
import { CalendarDeactivated, CalendarExpiryWarning } from '@/shared/moreIcons';

type Fields = Pick<Subscription, 'travelContractStatus' | 'renewalUrl'>;

export interface Description {
  /** The text before the end date. */
  endText:
    'pivex_subscription_expiry_text' | 'pivex_subscription_expired_text' | 'pivex_subscription_closed_text';
  hasEndDate: boolean;
  hasEnded: boolean;
  sign?: Icon;
  /** The traveller should do something, such as renew the pass. */
  isHighlighted: boolean;
  buttonText?: 'subscription_card_renew_subscription_button' | 'subscription_card_buy_new_button';
}

/** The texts for the state of a travel pass. */
export const describeSubscription = ({ travelContractStatus, renewalUrl }: Fields): Description => {
  const renew = 'subscription_card_renew_subscription_button';
  switch (travelContractStatus) {
    case 'TO_RENEW':
      return {
        endText: 'pivex_subscription_expiry_text',
        hasEndDate: true,
        hasEnded: false,
        sign: CalendarExpiryWarning,
        isHighlighted: true,
        buttonText: renew,
      };
    case 'EXPIRED':
      return {
        endText: 'pivex_subscription_expired_text',
        hasEndDate: true,
        hasEnded: true,
        sign: CalendarDeactivated,
        isHighlighted: true,
        buttonText: renew,
      };
    case 'CLOSED':
      return {
        endText: 'pivex_subscription_closed_text',
        hasEndDate: false,
        hasEnded: true,
        sign: CalendarDeactivated,
        isHighlighted: true,
        buttonText: 'subscription_card_buy_new_button',
      };
    default:
      return {
        endText: 'pivex_subscription_expiry_text',
        hasEndDate: true,
        hasEnded: false,
        isHighlighted: false,
        buttonText: renewalUrl ? renew : undefined,
      };
  }
};
