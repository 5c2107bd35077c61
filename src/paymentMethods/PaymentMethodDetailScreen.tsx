import { useEffect, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useDeleteStoredPaymentMethodMutation } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

const CardDetailsContainer = styled.View`
  padding: 16px;
  gap: 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Separator = styled.View`
  height: 2px;
  background-color: ${({ theme }) => theme.paymentMethodOverviewScreen.separator};
`;

const Detail = ({ label, value }: { label: string; value?: string | null }) => (
  <View>
    <Text bold>{label}</Text>
    <Text light>{value || '–'}</Text>
  </View>
);

/** The server's refusal has no error code, only a status in its message. */
const isRefusal = (error: unknown) => error instanceof Error && error.message.endsWith('400');

/** A linked payment method, with a button to unlink it. */
export const PaymentMethodDetailScreen = ({ navigation, route }: ScreenProps<'PaymentMethodDetail'>) => {
  const { id, brand, brandName, cardNumber, expirationMonth, expirationYear } = route.params.paymentMethod;
  const [remove, { loading }] = useDeleteStoredPaymentMethodMutation();
  const [shown, setShown] = useState<'question' | 'refusal' | 'failure'>();
  const close = () => setShown(undefined);

  useEffect(() => navigation.setOptions({ title: brandName ?? '' }), [navigation, brandName]);

  const clear = async () => {
    close();
    try {
      // The answer contains the remaining list, which updates the overview.
      await remove({ variables: { input: { id } } });
    } catch (error) {
      setShown(isRefusal(error) ? 'refusal' : 'failure');
      return;
    }
    void logEvent('UNLINK_PAYMENT_METHOD', { paymentMethod: brand });
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <SceneContainer>
      <View style={[columnWith(24), { flex: 1, padding: 24, justifyContent: 'space-between' }]}>
        <CardDetailsContainer>
          <Detail label={t('payment_method_detail_card_number')} value={cardNumber} />
          <Separator />
          <Detail
            label={t('payment_method_detail_expiry_date')}
            value={expirationMonth && `${expirationMonth}/${expirationYear}`}
          />
        </CardDetailsContainer>
        <Button type="destructive" text={t('clear')} loading={loading} onPress={() => setShown('question')} />
      </View>
      <Alert
        visible={shown === 'question'}
        title={t('payment_method_detail_remove_modal_title')}
        description={t('payment_method_detail_remove_modal_message')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={close}
        actionButtonText={t('clear')}
        actionButtonOnPress={() => void clear()}
      />
      <Alert
        visible={shown === 'refusal'}
        title={t('payment_method_delete_error_title')}
        description={t('payment_method_delete_error_description')}
        cancelButtonOnPress={close}
        actionButtonText={t('payment_method_delete_error_confirm')}
        actionButtonOnPress={close}
      />
      <Alert
        visible={shown === 'failure'}
        title={t('error_title')}
        description={t('error_description_unknown')}
        cancelButtonOnPress={close}
        actionButtonText={t('ok')}
        actionButtonOnPress={close}
      />
    </SceneContainer>
  );
};
