import { View } from 'react-native';
import { InputLabel } from '@/shared/InputLabel';
import { t } from '@/utils/translate';
import { SHORT_LENGTH } from './cardNumbers';
import { NumberInput } from './NumberInput';

interface Props {
  value: string;
  onChange: (number: string) => void;
}

/** Only the last digits of the number. */
export const ShortNumber = ({ value, onChange }: Props) => {
  const label = t('link_subscription_form_pivex_input');
  return (
    <View>
      <InputLabel label={label} />
      <NumberInput
        accessibilityLabel={label.toLowerCase()}
        keyboardType="number-pad"
        length={SHORT_LENGTH}
        value={value}
        onChange={onChange}
      />
    </View>
  );
};
