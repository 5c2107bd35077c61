import { useId, useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import {
  Platform,
  TextInput as NativeTextInput,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTheme } from 'styled-components/native';
import { setAccessibilityFocus } from '@/device/screenReader';
import {
  ClearButton,
  containerProps,
  InputContainer,
  TYPED_ROOM,
  type FieldLook,
} from './inputs/InputContainer';
import { KeyboardDismissAccessory } from './KeyboardDismissAccessory';
import { faceOnly, getFontFamily } from './Text';

export interface TextInputCommands {
  focus: () => void;
  blur: () => void;
  /** Moves the screen reader's focus to the field without opening the keyboard. */
  show: () => void;
}

interface Props extends Omit<TextInputProps, 'editable'>, FieldLook {
  ref?: Ref<TextInputCommands>;
  /** Before the text. */
  icon?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** The common text field. The caller's properties override the defaults. */
export const TextInput = ({ ref, icon, containerStyle, inputStyle, ...props }: Props) => {
  const { value, onChangeText, error, editable = true, showClearButton } = props;
  const theme = useTheme();
  const input = useRef<NativeTextInput>(null);
  const accessory = useId();

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    show: () => setAccessibilityFocus(input),
  }));

  const clear = () => {
    onChangeText?.('');
    // The clear button disappears when it is pressed, and the keyboard's focus with it.
    if (Platform.OS === 'web') input.current?.focus();
  };

  return (
    <InputContainer {...containerProps(props, TYPED_ROOM)} style={containerStyle}>
      {icon}
      <NativeTextInput
        ref={input}
        inputAccessoryViewID={accessory}
        placeholderTextColor={theme.input.placeholder}
        style={[
          {
            flex: 1,
            // Allows the field to shrink in a browser.
            minWidth: 0,
            fontSize: 16,
            color: error ? theme.font.redColor : theme.input.text,
            fontFamily: getFontFamily(theme, value ? { medium: true } : { light: true }),
            ...faceOnly,
          },
          icon ? { marginLeft: 8 } : undefined,
          inputStyle,
        ]}
        {...props}
      />
      {showClearButton && value ? <ClearButton disabled={!editable} onPress={clear} /> : null}
      <KeyboardDismissAccessory nativeID={accessory} dismiss={() => input.current?.blur()} />
    </InputContainer>
  );
};

export { FakeTextInput } from './inputs/FakeTextInput';
