import { useContext, useRef, useState } from 'react';
import { Platform, View, type ScrollView } from 'react-native';
import { useLeaveOnLogout } from '@/account/useLeaveOnLogout';
import { SMS_TICKET_TYPES } from '@/config/appConstants';
import type { ScreenProps } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { t } from '@/utils/translate';
import { JointTicketsContext } from './jointTickets';
import { SharedExpandedStateProvider } from './catalogue/SharedExpandedState';
import { DbsBuyableSection } from './catalogue/DbsBuyableSection';
import { ProductSections } from './catalogue/ProductSections';
import { SMSTicket } from './catalogue/SMSTicket';
import { VoucherCard } from './voucher/VoucherCard';

const VOUCHER = 'voucher-';

export const BuyProductsScreen = ({ navigation, route }: ScreenProps<'BuyProducts'>) => {
  useLeaveOnLogout(navigation.goBack, { isOpenToAll: true });
  // Back to the tickets, where the new ones will appear.
  const showTickets = useLatestCallback(() => navigation.popToTop());
  const { BuyableSection: JointSection } = useContext(JointTicketsContext);
  const scrollView = useRef<ScrollView>(null);
  const { params } = route;
  const sku = params?.sku;
  // When a link with a voucher is opened again, the card is remounted with it.
  const [link, setLink] = useState({ params, count: 0 });
  if (link.params !== params) setLink({ params, count: link.count + 1 });
  return (
    <SharedExpandedStateProvider>
      <SceneContainer>
        <ProductsHeader
          ref={scrollView}
          title={t('product_list_title')}
          contentContainerStyle={{ paddingHorizontal: 0 }}
        >
          <AccessibilityFocuser disabled={Platform.OS === 'web'} focusDelay={1000} style={{ width: '100%' }}>
            <View style={columnWith(24)}>
              <ProductSections onBought={showTickets} />
              <DbsBuyableSection />
              {JointSection && <JointSection onBought={showTickets} />}
              <TicketsCollapsibleSection
                expanded
                title={t('buy_products_sms_tickets_title')}
                accessibilityLabel={t('acc_buy_products_sms_tickets_label')}
                accessibilityHintExpanded={t('acc_buy_products_sms_tickets_hide')}
                accessibilityHintCollapsed={t('acc_buy_products_sms_tickets_show')}
              >
                {SMS_TICKET_TYPES.map(type => (
                  <SMSTicket key={type} type={type} />
                ))}
              </TicketsCollapsibleSection>
              <VoucherCard
                key={link.count}
                scrollViewRef={scrollView}
                voucher={sku?.startsWith(VOUCHER) ? sku.slice(VOUCHER.length) : undefined}
              />
            </View>
          </AccessibilityFocuser>
        </ProductsHeader>
      </SceneContainer>
    </SharedExpandedStateProvider>
  );
};
