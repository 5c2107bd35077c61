import { useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { MessageBanner } from '@/announcements/MessageBanner';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useHasScreen } from '@/navigation/useHasScreen';
import { AbsoluteBannerContainer } from '@/shared/AbsoluteBannerContainer';
import { ActionSheet } from '@/shared/ActionSheet';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { ProductsSwitch } from './tab/ProductsSwitch';
import { ProductsTabContent } from './tab/ProductsTabContent';
import { TabHeader } from './tab/TabHeader';
import { useTabOptions } from './tab/useTabOptions';
import { useTabParams } from './tab/useTabParams';

interface Props extends ScreenProps<'MyProducts'> {
  /** The traveller's smart cards, from the room that knows them. */
  Subscriptions?: ComponentType;
}

/** The tab of everything that lets somebody travel. */
export const MyProductsScreen = ({ Subscriptions, ...screen }: Props) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const tab = useAppSelector(preferencesSelectors.getCurrentProductsTab);
  const hasShop = useHasScreen(Screens.BUY_PRODUCTS);
  const options = useTabOptions();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [bannerRoom, setBannerRoom] = useState(0);
  useTabParams(screen);

  const choose = (chosen: string) => {
    setSheetOpen(false);
    options.find(({ text }) => text === chosen)?.choose();
  };

  return (
    <NonCenteredSceneContainer>
      <TabHeader
        onBuy={hasShop ? () => navigate(Screens.BUY_PRODUCTS) : undefined}
        onOptions={options.length ? () => setSheetOpen(true) : undefined}
      />
      {Subscriptions && (
        <ProductsSwitch
          tab={tab}
          setTab={chosen => dispatch(preferencesActions.setCurrentProductsTab(chosen))}
        />
      )}
      <View style={{ flex: 1, marginBottom: bannerRoom }}>
        {Subscriptions && tab === 'pivex' ? <Subscriptions /> : <ProductsTabContent />}
      </View>
      <AbsoluteBannerContainer onHeightChanged={setBannerRoom}>
        <MessageBanner tab="products" />
      </AbsoluteBannerContainer>
      <ActionSheet
        show={isSheetOpen}
        options={options.map(({ text }) => text)}
        onSelect={choose}
        onCancel={() => setSheetOpen(false)}
      />
    </NonCenteredSceneContainer>
  );
};
