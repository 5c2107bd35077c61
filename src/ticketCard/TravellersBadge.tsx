import { asOneElement } from '@/shared/accessibilityProps';
import { Travellers } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { TicketBadge } from './TicketsLeft';

/** The number of travellers, if there is more than one. */
export const TravellersBadge = ({ travellers }: { travellers?: number | null }) =>
  travellers && travellers > 1 ? (
    <TicketBadge
      {...asOneElement(t('acc_products_valid_for_travellers', { personAmount: travellers }))}
      accessibilityLiveRegion="polite"
    >
      <Text large bold>
        {travellers}
      </Text>
      <Travellers large />
    </TicketBadge>
  ) : null;
