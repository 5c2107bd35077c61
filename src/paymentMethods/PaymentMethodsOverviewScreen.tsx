import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useStoredPaymentMethodsResultQuery } from '@/backend/graphqlOperations';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { t } from '@/utils/translate';
import { FailureNote, NoMethodsNote, SignedOutNote } from './parts/Notes';
import { PaymentMethodRow, PaymentMethodSkeleton } from './parts/PaymentMethodRow';
import { useLinking } from './useLinking';

/** The linked cards and accounts. */
export const PaymentMethodsOverviewScreen = ({
  navigation,
  route,
}: ScreenProps<'PaymentMethodsOverview'>) => {
  const isLoggedIn = useLoggedIn();
  const navigate = useNavigate();
  const { introduce, start, celebrate, dialogs } = useLinking(Screens.PAYMENT_METHODS_OVERVIEW);
  const { data, loading, error, refetch } = useStoredPaymentMethodsResultQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !isLoggedIn,
  });
  const methods = (!error && data?.storedPaymentMethods?.storedPaymentMethods) || [];
  // The screen shows the error with a button to retry.
  const reload = () => void refetch().catch(() => undefined);

  const isLinked = Boolean(route.params?.linkSuccessRedirect);
  const welcome = useEffectEvent(() => {
    if (!isLinked) return;
    navigation.setParams({ linkSuccessRedirect: false });
    reload();
    celebrate();
  });
  useEffect(() => welcome(), [isLinked]);

  const list = () => {
    if (!isLoggedIn) return <SignedOutNote onSignedIn={reload} />;
    if (loading) return [0, 1, 2].map(index => <PaymentMethodSkeleton key={index} />);
    if (error) return <FailureNote onRetry={reload} />;
    if (!methods.length) return <NoMethodsNote onAdd={introduce} />;
    return (
      <>
        {methods.map(method => (
          <PaymentMethodRow
            key={method.id}
            method={method}
            onPress={() => navigate(Screens.PAYMENT_METHOD_DETAILS, { paymentMethod: method })}
          />
        ))}
        <Button
          style={{ marginTop: 12 }}
          text={t('payment_methods_overview_add_extra_payment_pethod')}
          onPress={start}
        />
      </>
    );
  };

  return (
    <SceneContainer>
      <ScrollView
        style={{ width: '100%' }}
        contentContainerStyle={[columnWith(24), { padding: 24, gap: 12 }]}
      >
        {list()}
      </ScrollView>
      {dialogs}
    </SceneContainer>
  );
};
