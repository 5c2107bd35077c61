import { useState } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import styled from 'styled-components/native';
import { useLeaveOnLogout } from '@/account/useLeaveOnLogout';
import type { ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { dialogClosed } from '@/shared/dialogClosed';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { createLogger } from '@/utils/logger';
import { t, type TextKey } from '@/utils/translate';
import { useSavePreference } from './parts/useSavePreference';

const logger = createLogger('VerifyName');

const Note = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const Bar = styled.View`
  width: 2px;
  background-color: ${({ theme }) => theme.bullet.background};
`;

const missing = (givenName: string, familyName: string): TextKey | undefined => {
  if (!givenName && !familyName) return 'verify_name_no_firstname_lastname_entered';
  if (!givenName) return 'verify_name_no_firstname_entered';
  return familyName ? undefined : 'verify_name_no_lastname_entered';
};

/** Asks once for the name as on the identity card, which inspectors compare with the ticket. */
export const VerifyNameScreen = ({ navigation, route }: ScreenProps<'VerifyName'>) => {
  const { onVerifyDone, legalAgreementToAsk, disableAutomaticBack } = route.params;
  const { save, isSaving, person } = useSavePreference();
  // The name from the profile is the default.
  const [typed, setTyped] = useState<{ givenName?: string; familyName?: string }>({});
  const [message, setMessage] = useState<TextKey>();
  const [hasFailed, setFailed] = useState(false);
  useLeaveOnLogout(navigation.goBack);

  const names = {
    givenName: typed.givenName ?? person?.givenName ?? '',
    familyName: typed.familyName ?? person?.familyName ?? '',
  };

  const goOn = () => {
    if (legalAgreementToAsk) {
      navigation.replace(Screens.LEGAL_AGREEMENT, {
        onLegalAgreementDone: onVerifyDone,
        agreementType: legalAgreementToAsk,
        disableAutomaticBack,
      });
      return;
    }
    if (!disableAutomaticBack) navigation.goBack();
    onVerifyDone();
  };

  const next = async () => {
    const givenName = names.givenName.trim();
    const familyName = names.familyName.trim();
    const fault = missing(givenName, familyName);
    setMessage(fault);
    if (fault) return;
    try {
      await save('hasVerifiedName', { givenName, familyName });
    } catch (error) {
      logger.error('The name could not be stored', error);
      setFailed(true);
      return;
    }
    // Not if the traveller has gone back meanwhile.
    if (navigation.isFocused()) goOn();
  };

  const retry = async () => {
    setFailed(false);
    await dialogClosed();
    await next();
  };

  return (
    <SceneContainer>
      <ProductsHeader title={t('verify_name_title')}>
        <KeyboardAvoidingView
          behavior={Platform.OS === 'ios' ? 'padding' : undefined}
          keyboardVerticalOffset={Platform.OS === 'ios' ? 0 : 24}
          style={{ flex: 1 }}
        >
          {message && (
            <Text bold accessibilityLiveRegion="polite" style={{ marginTop: 16 }}>
              {t(message)}
            </Text>
          )}
          <View style={{ marginTop: message ? 8 : 24, marginBottom: 16, gap: 16 }}>
            <TextInput
              useDefaultStyle
              accessibilityLabel={t('first_name_label')}
              placeholder={t('first_name_label')}
              autoComplete="given-name"
              value={names.givenName}
              onChangeText={givenName => setTyped({ ...typed, givenName })}
            />
            <TextInput
              useDefaultStyle
              accessibilityLabel={t('last_name_label')}
              placeholder={t('last_name_label')}
              autoComplete="family-name"
              value={names.familyName}
              onChangeText={familyName => setTyped({ ...typed, familyName })}
            />
          </View>
          <Note>
            <Bar />
            <Text bold style={{ flex: 1 }}>
              {t('verify_name_important_note')}
            </Text>
          </Note>
          <View style={{ flex: 1 }} />
          <Button
            text={t('next')}
            loading={isSaving}
            onPress={() => void next()}
            style={{ marginVertical: 24 }}
          />
        </KeyboardAvoidingView>
      </ProductsHeader>
      <Alert
        visible={hasFailed}
        title={t('verify_name_updating_profile_error_title')}
        description={t('verify_name_updating_profile_error_message')}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={() => setFailed(false)}
        actionButtonText={t('try_again')}
        actionButtonOnPress={() => void retry()}
      />
    </SceneContainer>
  );
};
