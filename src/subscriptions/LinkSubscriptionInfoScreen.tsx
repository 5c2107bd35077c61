import { View } from 'react-native';
import { isNFCSupported } from '@/device/cardReader';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { BulletList } from '@/shared/BulletList';
import { Button } from '@/shared/Button';
import { PlainCard } from '@/shared/Card';
import { CheckYellow } from '@/shared/moreIcons';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';

/** Explains how to link a smart card. Continues with NFC if the phone has it, else with a form. */
export const LinkSubscriptionInfoScreen = ({ navigation }: ScreenProps<'LinkSubscriptionInfo'>) => {
  const navigate = useNavigate();
  const mayRead = useAppSelector(isFeatureEnabledLegacy('nfc_scan'));
  const goOn = async () => {
    if (mayRead && (await isNFCSupported())) navigation.replace(Screens.LINK_SUBSCRIPTION_NFC);
    else navigate(Screens.LINK_SUBSCRIPTION);
  };
  return (
    <SceneContainer>
      <ProductsHeader
        title={t('subscriptions_info_title')}
        onBack={() => navigate(Screens.MY_PRODUCTS, { tab: 'subscriptions' })}
      >
        <PlainCard style={{ marginVertical: 24 }}>
          <BulletList
            bulletIcon={<CheckYellow large />}
            bullets={[
              t('subscriptions_info_bullet1'),
              t('subscriptions_info_bullet2'),
              t('subscriptions_info_bullet3'),
            ]}
          />
        </PlainCard>
        <View style={{ flex: 1 }} />
        <Button
          text={t('subscriptions_info_continue')}
          onPress={() => void goOn()}
          style={{ marginBottom: 24 }}
        />
      </ProductsHeader>
    </SceneContainer>
  );
};
