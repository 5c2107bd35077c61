import { useState } from 'react';
import { View } from 'react-native';
import { useLeaveOnLogout } from '@/account/useLeaveOnLogout';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { dialogClosed } from '@/shared/dialogClosed';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { productsActions } from '@/shop/store';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { wait } from '@/utils/wait';
import { useLinkPaymentMethod } from './parts/useLinkPaymentMethod';

/** Explains and starts linking. */
export const LinkPaymentMethodScreen = ({ navigation, route }: ScreenProps<'LinkPaymentMethod'>) => {
  useLeaveOnLogout(navigation.goBack);
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const isFree = useAppSelector(isFeatureEnabledLegacy('linking_payment_methods_free'));
  const { linkPaymentMethod } = useLinkPaymentMethod();
  const [isLinking, setLinking] = useState(false);
  const [failure, setFailure] = useState<string>();

  const link = async () => {
    setLinking(true);
    try {
      await linkPaymentMethod();
      dispatch(productsActions.setHideLinkPaymentMethodBanner(true));
      await wait(250);
      navigate(route.params.redirectScreen, { linkSuccessRedirect: true });
    } catch (error) {
      const { name, message } = error as Error;
      if (name !== 'PaymentCancelledError') {
        await wait(750);
        // Other errors have technical messages in English.
        setFailure((name === 'PaymentError' && message) || t('link_payment_method_error'));
      }
    }
    setLinking(false);
  };
  const retry = async () => {
    setFailure(undefined);
    await dialogClosed();
    await link();
  };

  return (
    <SceneContainer>
      <ProductsHeader title={t('link_payment_method_title')}>
        <View style={{ flex: 1, paddingVertical: 24, gap: 12 }}>
          <Text bold>
            {t(isFree ? 'link_payment_method_disclaimer_v2' : 'link_payment_method_disclaimer')}
          </Text>
          <Text light>
            {t(isFree ? 'link_payment_method_disclaimer_note_v2' : 'link_payment_method_disclaimer_note')}
          </Text>
          {!isFree && <Text light>{t('link_payment_method_description')}</Text>}
          <View style={{ flex: 1, minHeight: 12 }} />
          <Button
            text={t('link_payment_method_button')}
            accessibilityLabel={t('link_payment_method_button')}
            accessibilityHint={t('acc_link_payment_button_hint')}
            loading={isLinking}
            onPress={() => void link()}
          />
        </View>
      </ProductsHeader>
      <Alert
        visible={Boolean(failure)}
        title={t('error_title')}
        description={failure}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={() => setFailure(undefined)}
        actionButtonText={t('try_again')}
        actionButtonOnPress={() => void retry()}
      />
    </SceneContainer>
  );
};
