import { useState } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import { isNFCSupported } from '@/device/cardReader';
import { dismissKeyboard } from '@/device/keyboard';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useProfile } from '@/profile/useProfile';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { DateInput } from '@/shared/DateInput';
import { dialogClosed } from '@/shared/dialogClosed';
import { InputLabel } from '@/shared/InputLabel';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { isPersonalizedTravelConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { CardExample } from './link/CardExample';
import { isComplete, type CardForm } from './link/cardNumbers';
import { LinkSubscriptionNfcDialog } from './link/LinkSubscriptionNfcDialog';
import { LongNumber } from './link/LongNumber';
import { refusalText } from './link/refusals';
import { ShortNumber } from './link/ShortNumber';
import { useLinkByNumber } from './link/useLinkByNumber';

const emptyForm: CardForm = { isLong: false, shortNumber: '', longNumber: '' };

/** Links a smart card by its number and the holder's date of birth. */
export const LinkSubscriptionScreen = () => {
  const navigate = useNavigate();
  const hasNotifications = useAppSelector(preferencesSelectors.hasNotificationPermission);
  const hasTravelInformation = useAppSelector(isPersonalizedTravelConsentGiven);
  const birthday = useProfile().data?.profile?.person?.birthday;
  const [typed, setTyped] = useState(emptyForm);
  const [mustRead, setMustRead] = useState(false);
  const [canRead, setCanRead] = useState(false);
  const change = (changes: Partial<CardForm>) => setTyped(form => ({ ...form, ...changes }));

  const form = { ...typed, birthDate: typed.birthDate ?? (birthday ? new Date(birthday) : undefined) };
  const { link, isLinking, errorCode, isRefused, forgetRefusal } = useLinkByNumber({
    onMoreNeeded: () => change({ isLong: true }),
    onReadingNeeded: async () => {
      setCanRead(await isNFCSupported());
      setMustRead(true);
    },
  });
  const inlineError = refusalText(errorCode);
  const { isConnected } = useNetworkInfo();
  const reason = () => {
    if (errorCode === 'SUBSCRIPTIONS_PIVEX_NOT_FOUND') return 'link_subscription_error_not_found';
    return errorCode || isConnected ? 'link_subscription_error_unknown' : 'error_description_no_internet';
  };
  const isLastStep = hasNotifications && hasTravelInformation;

  const readCard = async () => {
    setMustRead(false);
    await dialogClosed();
    navigate(Screens.LINK_SUBSCRIPTION_NFC, { enableManualButton: false });
  };

  return (
    <SceneContainer>
      <ProductsHeader title={t('link_subscription_form_title')}>
        <KeyboardAvoidingView
          behavior={Platform.OS === 'ios' ? 'padding' : undefined}
          style={{ flex: 1, gap: 16, paddingVertical: 24 }}
        >
          <AccessibilityFocuser onlyOnInitialFocus focusDelay={400}>
            {form.isLong ? (
              <LongNumber
                provider={form.provider}
                onProvider={provider => change({ provider })}
                value={form.longNumber}
                onChange={longNumber => change({ longNumber })}
              />
            ) : (
              <ShortNumber value={form.shortNumber} onChange={shortNumber => change({ shortNumber })} />
            )}
          </AccessibilityFocuser>
          <View style={{ gap: 8 }}>
            <Text small light>
              {t('pivex_example_image_description')}
            </Text>
            <CardExample provider={form.provider} isLong={form.isLong} />
          </View>
          <View>
            <InputLabel label={t('link_subscription_form_date_input')} />
            <DateInput
              date={form.birthDate}
              onDateChange={birthDate => change({ birthDate })}
              onFocus={dismissKeyboard}
            />
          </View>
          {inlineError && (
            <Text color="font.redColor" accessibilityRole="alert">
              {t(inlineError)}
            </Text>
          )}
          <View style={{ flex: 1 }} />
          <Button
            text={t(isLastStep ? 'link_subscription_form_confirm' : 'link_subscription_form_continue')}
            disabled={!isComplete(form)}
            loading={isLinking}
            onPress={() => void link(form)}
          />
        </KeyboardAvoidingView>
      </ProductsHeader>
      <Alert
        visible={isRefused}
        // Without an answer, the typed data isn't necessarily wrong.
        title={t(errorCode ? 'link_subscription_error_modal_title' : 'error_title')}
        description={t(reason())}
        cancelButtonOnPress={forgetRefusal}
        actionButtonText={t('ok')}
        actionButtonOnPress={forgetRefusal}
      />
      <LinkSubscriptionNfcDialog
        visible={mustRead}
        canRead={canRead}
        onHandleCta={() => void readCard()}
        onDialogClose={() => setMustRead(false)}
      />
    </SceneContainer>
  );
};
