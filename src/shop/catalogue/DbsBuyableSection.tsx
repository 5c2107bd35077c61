import styled from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ArrowRight } from '@/shared/icons';
import { Picture } from '@/shared/Picture';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { t } from '@/utils/translate';

const Banner = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const DbsTicketBanner = () => {
  const navigate = useNavigate();
  return (
    <Banner accessibilityRole="button" onPress={() => navigate(Screens.BUY_DBS_PRODUCTS)}>
      <Picture name="townHall" style={{ width: 40, height: 40 }} />
      <Text style={{ flex: 1 }}>{t('buy_products_dbs_description')}</Text>
      <ArrowRight large />
    </Banner>
  );
};

/** Opens the tickets that are paid for by towns. */
export const DbsBuyableSection = () => (
  <TicketsCollapsibleSection expanded title={t('buy_products_dbs_title')}>
    <DbsTicketBanner />
  </TicketsCollapsibleSection>
);
