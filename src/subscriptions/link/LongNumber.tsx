import { useState } from 'react';
import { View } from 'react-native';
import { Dropdown } from '@/shared/Dropdown';
import { InputLabel } from '@/shared/InputLabel';
import { Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { t } from '@/utils/translate';
import { isValidPivexCard, LONG_LENGTH, type PivexProvider } from './cardNumbers';
import { NumberInput } from './NumberInput';
import { PivexProviderPicker } from './PivexProviderPicker';

interface Props {
  provider?: PivexProvider;
  onProvider: (provider: PivexProvider) => void;
  value: string;
  onChange: (number: string) => void;
}

/** The complete number: the issuer, then all other digits. */
export const LongNumber = ({ provider, onProvider, value, onChange }: Props) => {
  const [isPicking, setPicking] = useState(false);
  const [isEdited, setEdited] = useState(false);
  const label = t('link_subscription_form_pivex_extra_label');
  const isWrong = provider && isEdited && !isValidPivexCard(provider.number + value);
  return (
    <View style={{ gap: 16 }}>
      <View>
        <InputLabel label={t('link_subscription_form_provider_label')} />
        <Dropdown
          label={t('link_subscription_form_provider_label')}
          value={provider?.displayName}
          onPress={() => setPicking(true)}
        />
      </View>
      <View>
        <InputLabel label={label} />
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <View style={{ flex: 1 }}>
            <TextInput
              useDefaultStyle
              editable={false}
              accessibilityLabel={t('link_subscription_form_provider_label')}
              value={provider?.number ?? ''}
              containerStyle={{ height: 56, paddingVertical: 0 }}
            />
          </View>
          <View style={{ flex: 2 }}>
            <NumberInput
              accessibilityLabel={label.toLowerCase()}
              keyboardType="numeric"
              length={LONG_LENGTH}
              value={value}
              onChange={number => {
                setEdited(true);
                onChange(number);
              }}
            />
          </View>
        </View>
        {isWrong && (
          <Text small color="font.redColor" accessibilityRole="alert" style={{ marginTop: 6 }}>
            {t('pivex_checksum_error_message')}
          </Text>
        )}
      </View>
      <Text>{t('link_subscription_error_pivex_not_unique')}</Text>
      <PivexProviderPicker
        value={provider}
        visible={isPicking}
        onHide={() => setPicking(false)}
        onConfirm={chosen => {
          onProvider(chosen);
          setPicking(false);
        }}
      />
    </View>
  );
};
