import type { AccessibilityProps, StyleProp, ViewStyle } from 'react-native';
import { SafeTouchable } from '../SafeTouchable';
import { fixedLetters, inField } from '../styleUtil';
import { Text } from '../Text';
import { ClearButton, containerProps, InputContainer, type FieldLook } from './InputContainer';

interface Props
  extends
    FieldLook,
    Pick<AccessibilityProps, 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'> {
  value?: string;
  placeholder?: string;
  onPress?: () => void;
  /** Called with an empty text by the clear button. */
  onChangeText?: (text: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Looks like a text field, but a press opens a screen. */
export const FakeTextInput = ({
  value,
  placeholder,
  onPress,
  onChangeText,
  containerStyle,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  ...look
}: Props) => {
  const { editable = true, showClearButton } = look;
  return (
    <InputContainer {...containerProps(look, 16)} style={containerStyle}>
      <SafeTouchable
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityRole={accessibilityRole}
        activeOpacity={0.8}
        disabled={!editable}
        hitSlop={12}
        onPress={onPress}
        style={{ flex: 1 }}
      >
        <Text
          large
          light={!value}
          bold={Boolean(value)}
          color={value ? 'input.text' : 'input.placeholder'}
          {...inField}
          style={[{ fontSize: 16 }, !value && fixedLetters]}
        >
          {value ?? placeholder}
        </Text>
      </SafeTouchable>
      {showClearButton && value ? (
        <ClearButton disabled={!editable} onPress={() => onChangeText?.('')} />
      ) : null}
    </InputContainer>
  );
};
