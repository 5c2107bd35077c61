import { View, type TextInputProps } from 'react-native';
import styled from 'styled-components/native';
import { TextInput } from '@/shared/TextInput';
import { getFontFamily, faceOnly } from '@/shared/Text';
import { useTheme } from 'styled-components/native';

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

/** A field for a number of known length: dashes stand for the digits that are still missing. */
export const NumberInput = ({ value, onChange, length, ...input }: Props) => {
  const theme = useTheme();
  const look = {
    fontFamily: getFontFamily(theme, { medium: true }),
    ...faceOnly,
    fontSize: 18,
    letterSpacing: 2.8,
  };
  return (
    <View style={{ justifyContent: 'center' }}>
      <TextInput
        useDefaultStyle
        {...input}
        value={value}
        // What is too long is refused, not cut: a number pasted whole would lose its end unseen.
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
