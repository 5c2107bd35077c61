import { useEffect, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useLeaveOnLogout } from '@/account/useLeaveOnLogout';
import { containsErrorCode } from '@/backend/graphqlErrorCodes';
import { getTicketsAgreement } from '@/config/appConstants';
import type { ScreenProps } from '@/navigation/navigation';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { dialogClosed } from '@/shared/dialogClosed';
import { GrayUnchecked, GreenChecked } from '@/shared/moreIcons';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { useSavePreference } from './parts/useSavePreference';

const logger = createLogger('LegalAgreement');

const agreements = {
  tickets: { address: getTicketsAgreement, preference: 'hasAcceptedLegalAgreement' },
};

const Checkbox = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  margin-top: 16px;
  padding: 8px 0;
`;

const Page = styled.View`
  flex: 1;
  padding-bottom: 24px;
`;

/** Asks once to accept the terms of sale, then continues with what the traveller was about to do. */
export const LegalAgreementScreen = ({ navigation, route }: ScreenProps<'LegalAgreement'>) => {
  const { agreementType = 'tickets', onLegalAgreementDone, disableAutomaticBack } = route.params;
  const { address, preference } = agreements[agreementType];
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const { save, isSaving } = useSavePreference();
  const [isAccepted, setAccepted] = useState(false);
  const [isGoingOn, setGoingOn] = useState(false);
  const [failure, setFailure] = useState<'any' | 'card in use'>();
  useLeaveOnLogout(navigation.goBack);

  useEffect(() => void logEvent('SHOW_LEGAL_AGREEMENT', { agreementType }), [agreementType]);

  const accept = async () => {
    setGoingOn(true);
    // Continues even if it can't be stored; then the next purchase asks again.
    await save(preference).catch(error => logger.error('The agreement could not be stored', error));
    // The traveller has gone back meanwhile.
    if (!navigation.isFocused()) {
      setGoingOn(false);
      return;
    }
    if (!disableAutomaticBack) navigation.goBack();
    try {
      await onLegalAgreementDone();
    } catch (error) {
      const isCardInUse = containsErrorCode(error, 'PIVEX_LINKED_TO_OTHER_CUSTOMER');
      setFailure(isCardInUse ? 'card in use' : 'any');
    }
    setGoingOn(false);
  };

  const retry = async () => {
    setFailure(undefined);
    await dialogClosed();
    await accept();
  };
  const giveUpCard = () => {
    setFailure(undefined);
    navigation.popToTop();
  };

  const Mark = isAccepted ? GreenChecked : GrayUnchecked;
  return (
    <SceneContainer>
      <ProductsHeader title={t('legal_agreement_title')}>
        <Page>
          <Text small light style={{ marginTop: 16, marginBottom: 8 }}>
            {t('legal_agreement_disclaimer_text')}
          </Text>
          <SafeTouchable
            accessibilityRole="link"
            hitSlop={8}
            onPress={() => void openInAppBrowser(address(language))}
          >
            <Text small light underline>
              {t('legal_agreement_disclaimer_link')}
            </Text>
          </SafeTouchable>
          <Checkbox
            {...accessibilityProps({ accessibilityState: { checked: isAccepted } })}
            accessibilityRole="checkbox"
            activeOpacity={0.8}
            disableTimeInMs={0}
            onPress={() => setAccepted(!isAccepted)}
          >
            <Mark large />
            <Text large bold style={{ flex: 1 }}>
              {t('legal_agreement_agree_and_accept_label')}
            </Text>
          </Checkbox>
          <View style={{ flex: 1, minHeight: 24 }} />
          <Button
            text={t('next')}
            disabled={!isAccepted}
            loading={isSaving || isGoingOn}
            onPress={() => void accept()}
          />
        </Page>
      </ProductsHeader>
      <Alert
        visible={failure === 'any'}
        title={t('error_title')}
        description={t('legal_agreement_generic_error')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={() => setFailure(undefined)}
        actionButtonText={t('try_again')}
        actionButtonOnPress={() => void retry()}
      />
      <Alert
        visible={failure === 'card in use'}
        title={t('digital_travel_pivex_in_use_error_title')}
        description={t('digital_travel_pivex_in_use_error_description')}
        cancelButtonOnPress={giveUpCard}
        actionButtonText={t('ok')}
        actionButtonOnPress={giveUpCard}
      />
    </SceneContainer>
  );
};
