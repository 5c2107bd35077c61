import { useState } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
import { useLinkSubscriptionNrnMutation } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { InputLabel } from '@/shared/InputLabel';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { useCardLists } from '../useCardLists';
import type { PivexCardData } from './cardData';
import { handleLinkSubscriptionError } from './linkError';
import { digitsOf, formatRegistryNumber, WHOLE_REGISTRY_NUMBER } from './registryNumber';

const logger = createLogger('LinkSubscriptionNrn');

interface Props {
  cardData: PivexCardData;
  onSuccess: (registryNumberFlow: boolean) => void;
}

/** Asks for the holder's national register number, which cards of the railway need. */
export const LinkSubscriptionNrnInput = ({ cardData, onSuccess }: Props) => {
  const { isConnected } = useNetworkInfo();
  const [text, setText] = useState('');
  const [errorCode, setErrorCode] = useState<string>();
  const [mutate, { loading }] = useLinkSubscriptionNrnMutation({ refetchQueries: useCardLists() });

  const type = (typed: string) => {
    const formatted = formatRegistryNumber(typed);
    setText(formatted);
    if (!formatted) setErrorCode(undefined);
  };
  const submit = async () => {
    if (loading) return;
    const { expirationDate, pivex, serialNumber, cardProvider } = cardData;
    const input = { expirationDate, pivex, serialNumber, nationalRegistryNumber: digitsOf(text) };
    try {
      await mutate({ variables: { input } });
    } catch (error) {
      const code = handleLinkSubscriptionError(error, cardProvider);
      logger.warn('The card could not be linked', code);
      setErrorCode(code);
      return;
    }
    onSuccess(true);
  };

  const reason = () => {
    if (errorCode !== 'SUBSCRIPTIONS_SERVICE_UNAVAILABLE') return t('link_subscription_nrn_needed_error');
    return t(isConnected ? 'link_subscription_error_unknown' : 'error_description_no_internet');
  };
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={Platform.OS === 'ios' ? 135 : 24}
      style={{ flex: 1, gap: 16, paddingVertical: 24 }}
    >
      <Text light>{t('link_subscription_nrn_needed_description')}</Text>
      <View>
        <InputLabel label={t('link_subscription_nrn_needed_label')} />
        <TextInput
          useDefaultStyle
          accessibilityLabel={t('link_subscription_nrn_needed_label')}
          placeholder="xx.xx.xx-xxx.xx"
          keyboardType="number-pad"
          returnKeyType="send"
          maxLength={WHOLE_REGISTRY_NUMBER}
          value={text}
          onChangeText={type}
          onSubmitEditing={() => void submit()}
          editable={!loading}
          showClearButton={!loading}
          error={Boolean(errorCode)}
          useErrorBorder
        />
      </View>
      {errorCode && (
        <Text color="font.redColor" accessibilityRole="alert">
          {reason()}
        </Text>
      )}
      <View style={{ flex: 1 }} />
      <Button
        wide
        text={t('confirm')}
        disabled={text.length < WHOLE_REGISTRY_NUMBER}
        loading={loading}
        onPress={() => void submit()}
      />
    </KeyboardAvoidingView>
  );
};
