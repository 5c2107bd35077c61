import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { MessageBanner } from '@/announcements/MessageBanner';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useHasNoMethod } from '@/paymentMethods/useHasNoMethod';
import { useLinking } from '@/paymentMethods/useLinking';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { ActionSheet } from '@/shared/ActionSheet';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { ProductsSwitch } from './tab/ProductsSwitch';
import { ProductsTabContent } from './tab/ProductsTabContent';
import { TabHeader } from './tab/TabHeader';
import { useTabOptions, type TabOption } from './tab/useTabOptions';
import { useTabParams } from './tab/useTabParams';

interface Props extends ScreenProps<'MyProducts'> {
  /** The smart cards; passed in, since their room imports this one. */
  subscriptions: ReactNode;
  /** More options for the menu. */
  furtherOptions?: TabOption[];
}

/** The tab with tickets and smart cards. */
export const MyProductsScreen = ({ subscriptions, furtherOptions = [], ...screen }: Props) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const tab = useAppSelector(preferencesSelectors.getCurrentProductsTab);
  const linking = useLinking(Screens.MY_PRODUCTS);
  const { hasNoMethod, refetch: reloadMethods } = useHasNoMethod();
  const options = [...useTabOptions({ hasNoMethod, introduce: linking.introduce }), ...furtherOptions];
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [bannerRoom, setBannerRoom] = useState(0);
  useTabParams({
    ...screen,
    onLinked: () => {
      // If this fails, the menu offers to link a payment method.
      reloadMethods().catch(() => undefined);
      linking.celebrate();
    },
  });

  const choose = (chosen: string) => {
    setSheetOpen(false);
    options.find(({ text }) => text === chosen)?.choose();
  };

  return (
    <NonCenteredSceneContainer>
      <TabHeader onBuy={() => navigate(Screens.BUY_PRODUCTS)} onOptions={() => setSheetOpen(true)} />
      <ProductsSwitch
        tab={tab}
        setTab={chosen => dispatch(preferencesActions.setCurrentProductsTab(chosen))}
      />
      <View style={{ flex: 1, marginBottom: bannerRoom }}>
        {tab === 'pivex' ? (
          subscriptions
        ) : (
          <ProductsTabContent showLinkPaymentMethodDialog={linking.introduce} />
        )}
      </View>
      <AbsoluteBannerContainer onHeightChanged={setBannerRoom}>
        <MessageBanner tab="products" frame={columnWith(16)} />
      </AbsoluteBannerContainer>
      <ActionSheet
        show={isSheetOpen}
        options={options.map(({ text }) => text)}
        onSelect={choose}
        onCancel={() => setSheetOpen(false)}
      />
      {linking.dialogs}
    </NonCenteredSceneContainer>
  );
};
