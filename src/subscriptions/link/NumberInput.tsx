import { useWindowDimensions, View, type TextInputProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { faceOnly, getFontFamily } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';

interface Props extends Pick<TextInputProps, 'accessibilityLabel' | 'keyboardType' | 'onSubmitEditing'> {
  value: string;
  onChange: (text: string) => void;
  length: number;
}

const Guide = styled.Text`
  position: absolute;
  left: 16px;
  right: 0;
`;

/** A field for a number of fixed length, with dashes for the missing digits. */
export const NumberInput = ({ value, onChange, length, ...input }: Props) => {
  const theme = useTheme();
  // On small phones the letter spacing is reduced, so that all digits stay visible.
  const isTight = useWindowDimensions().width < 360 && length > 10;
  const look = {
    fontFamily: getFontFamily(theme, { medium: true }),
    ...faceOnly,
    fontSize: isTight ? 16 : 18,
    letterSpacing: isTight ? 1.2 : 2.8,
  };
  return (
    <View style={{ justifyContent: 'center' }}>
      <TextInput
        useDefaultStyle
        {...input}
        value={value}
        // A longer text is refused instead of truncated, since the end of a pasted number would be lost unnoticed.
        onChangeText={text => text.length <= length && onChange(text)}
        containerStyle={{ height: 56, paddingVertical: 0 }}
        inputStyle={look}
      />
      <Guide
        aria-hidden
        accessible={false}
        importantForAccessibility="no"
        numberOfLines={1}
        style={[look, { color: 'transparent', pointerEvents: 'none' }]}
      >
        {value}
        <Guide style={{ position: 'relative', left: 0, color: theme.input.placeholder }}>
          {'-'.repeat(Math.max(0, length - value.length))}
        </Guide>
      </Guide>
    </View>
  );
};
