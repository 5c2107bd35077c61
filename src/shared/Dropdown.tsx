import styled from 'styled-components/native';
import { ChevronDown } from './icons';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';

interface Props {
  /** The name of the field for screen readers, which also read the value. */
  label?: string;
  value?: string;
  onPress?: () => void;
  disabled?: boolean;
}

const Field = styled(SafeTouchable)`
  min-height: 56px;
  padding-right: 8px;
  border-radius: 8px;
  flex-direction: row;
  align-items: center;
  ${({ theme: { textInput }, disabled }) =>
    disabled
      ? `background-color: ${textInput.disabled.background};`
      : `background-color: ${textInput.default.background}; border: 2px solid ${textInput.default.border};`}
`;

const Value = styled(Text)`
  flex: 1;
  padding: 0 16px;
`;

/** Looks like a select field; the parent shows the options. */
export const Dropdown = ({ label, value, onPress, disabled = false }: Props) => (
  <Field
    accessibilityRole="button"
    accessibilityLabel={[label, value].filter(Boolean).join(' ') || undefined}
    disabled={disabled}
    onPress={onPress}
  >
    <Value large bold>
      {value}
    </Value>
    <ChevronDown XL />
  </Field>
);
