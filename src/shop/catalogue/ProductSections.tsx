import { View } from 'react-native';
import {
  useProductSectionsQuery,
  type BuyableProduct,
  type ProductSection,
} from '@/backend/graphqlOperations';
import { Card } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { BuyableTicket } from './BuyableTicket';
import { LoadingState } from './LoadingState';

/** The types of products that this version supports. */
const input = {
  supportsGroupTickets: true,
  hasGroupTicketsPricingFix: true,
  hasNonGroupTicketMultiPersonPricingFix: true,
  hasValidityLabelSupport: true,
  supportsFreeTickets: true,
  supportsCombiTickets: true,
};

const buyablesOf = ({ items }: ProductSection) =>
  (items ?? []).filter((item): item is BuyableProduct => item.__typename === 'BuyableProduct');

/** The products in the server's order. Not cached, since prices may have changed. */
export const ProductSections = ({ onBought }: { onBought: () => void }) => {
  const { data, loading, error, refetch } = useProductSectionsQuery({
    variables: { input },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  return (
    <>
      {loading && <LoadingState />}
      {data?.productSections?.map(section => {
        const title = getPropertyForLanguage(section.title) || '';
        return (
          <TicketsCollapsibleSection
            key={title}
            expanded
            title={title}
            loading={loading}
            accessibilityLabel={title}
            accessibilityHintExpanded={t('acc_buy_products_hide', { title })}
            accessibilityHintCollapsed={t('acc_buy_products_show', { title })}
          >
            {buyablesOf(section).map(ticket => (
              <BuyableTicket key={ticket.productInfo?.id} ticket={ticket} onBought={onBought} />
            ))}
          </TicketsCollapsibleSection>
        );
      })}
      {error && !loading && <ProductsFailed retry={() => void refetch()} />}
    </>
  );
};

export const ProductsFailed = ({ retry }: { retry: () => void }) => (
  <View style={{ marginHorizontal: 24, marginTop: 16 }}>
    <Card>
      <View style={{ padding: 16 }}>
        <ErrorNotice
          error={{ code: 'products_fetch_failed' }}
          title={t('error_title')}
          showIcon={false}
          showRetryIcon
          fullWidth
          retry={retry}
        />
      </View>
    </Card>
  </View>
);
