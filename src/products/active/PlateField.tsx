import { useRef } from 'react';
import { Platform } from 'react-native';
import { useTheme } from 'styled-components/native';
import { TextInput, type TextInputCommands } from '@/shared/TextInput';
import { useTimeout } from '@/shared/useTimeout';
import { t } from '@/utils/translate';

interface Props {
  plate: string;
  onChange: (plate: string) => void;
}

/** In milliseconds. The dialog first moves the focus to its title. */
const TITLE_HAS_FOCUS = 100;

/** Gets the focus when its dialog opens. */
export const PlateField = ({ plate, onChange }: Props) => {
  const { input } = useTheme();
  const field = useRef<TextInputCommands>(null);
  useTimeout(TITLE_HAS_FOCUS, () => field.current?.focus());
  return (
    <TextInput
      ref={field}
      useDefaultStyle
      autoCapitalize="characters"
      autoCorrect={false}
      keyboardType={Platform.OS === 'android' ? 'visible-password' : undefined}
      accessibilityLabel={t('park_and_ride_confirm_parking_ticket_placeholder')}
      placeholder={t('park_and_ride_confirm_parking_ticket_placeholder')}
      value={plate}
      onChangeText={text => onChange(text.toUpperCase())}
      containerStyle={{ marginTop: 16, borderWidth: 1, borderColor: input.border }}
    />
  );
};
