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
  /** Leads a screen reader to the field, without the keyboard. */
  show: () => void;
}

interface Props extends Omit<TextInputProps, 'editable'>, FieldLook {
  ref?: Ref<TextInputCommands>;
  /** Stands before the text. */
  icon?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** The app's text field. What the caller sets wins over the field's own settings. */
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
    // The clear button disappears with the text and would take the keyboard's focus with it.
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
            // Lets a browser shrink the field to its place.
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
