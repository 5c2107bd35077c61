import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { t } from '@/utils/translate';
import { LinkSubscriptionNrnInput } from './read/LinkSubscriptionNrnInput';
import { FailureView, LinkingView, SuccessView } from './read/ResultViews';
import { ScanDialog } from './read/ScanDialog';
import { StartView } from './read/StartView';
import { SubscriptionNotFoundError } from './read/SubscriptionNotFoundError';
import { useCardReading } from './read/useCardReading';

const isUnknownCard = (errorCode?: string) =>
  errorCode === 'SUBSCRIPTIONS_RAVELO_PIVEX_NOT_FOUND' || errorCode === 'SUBSCRIPTIONS_PIVEX_NOT_FOUND';

/** Links a smart card by NFC. */
export const LinkSubscriptionNfcScreen = ({ navigation, route }: ScreenProps<'LinkSubscriptionNfc'>) => {
  const { enableManualButton = true } = route.params ?? {};
  const navigate = useNavigate();
  const openForm = () => navigate(Screens.LINK_SUBSCRIPTION);
  const onManually = enableManualButton ? openForm : undefined;
  // Without NFC the form replaces this screen, so that the traveller can't come back to it.
  const reading = useCardReading(() =>
    enableManualButton ? navigation.replace(Screens.LINK_SUBSCRIPTION) : openForm(),
  );
  const { step, errorCode, card } = reading;

  const content = () => {
    if (step === 'start')
      return <StartView isNfcOn={reading.isOn} onStart={reading.startScan} onManually={onManually} />;
    if (step === 'linking') return <LinkingView />;
    if (step === 'done') return <SuccessView />;
    if (errorCode === 'SUBSCRIPTIONS_NRN_NEEDED' && card)
      return <LinkSubscriptionNrnInput cardData={card} onSuccess={isNrn => void reading.succeed(isNrn)} />;
    if (isUnknownCard(errorCode))
      return (
        <SubscriptionNotFoundError
          error={errorCode}
          onDismiss={() => navigate(Screens.MY_PRODUCTS, { linkPivexSuccessRedirect: false })}
        />
      );
    return <FailureView onRetry={reading.startScan} onManually={onManually} />;
  };
  return (
    <SceneContainer>
      <ProductsHeader title={t('link_subscription_form_title')}>{content()}</ProductsHeader>
      <ScanDialog visible={reading.isScanning} onClose={reading.stopScan} />
    </SceneContainer>
  );
};
