import { View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { t } from '@/utils/translate';
import { SharedExpandedStateProvider } from './SharedExpandedState';
import { ProductSections } from './shop/ProductSections';
import { useLeaveOnLogout } from './shop/useLeaveOnLogout';

/** The shop. */
export const BuyProductsScreen = ({ navigation }: ScreenProps<'BuyProducts'>) => {
  useLeaveOnLogout(navigation.goBack);
  // Back to the tickets, where the new ones appear.
  const showTickets = useLatestCallback(() => navigation.popToTop());
  return (
    <SharedExpandedStateProvider>
      <SceneContainer>
        <ProductsHeader title={t('product_list_title')} contentContainerStyle={{ paddingHorizontal: 0 }}>
          <AccessibilityFocuser focusDelay={1000} style={{ width: '100%' }}>
            <View style={{ width: '100%', paddingBottom: 24 }}>
              <ProductSections onBought={showTickets} />
            </View>
          </AccessibilityFocuser>
        </ProductsHeader>
      </SceneContainer>
    </SharedExpandedStateProvider>
  );
};
