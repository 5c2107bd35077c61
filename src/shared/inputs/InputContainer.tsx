import { Platform } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import { Clear } from '../moreIcons';
import { SafeTouchable } from '../SafeTouchable';

export interface FieldLook {
  error?: boolean;
  /** Adds a red border when there is an `error`. */
  useErrorBorder?: boolean;
  editable?: boolean;
  /** The standard look: rounded, with a background. */
  useDefaultStyle?: boolean;
  /** Shows a clear button when there is text. */
  showClearButton?: boolean;
}

interface ContainerProps {
  $hasBorder: boolean;
  $isDimmed: boolean;
  $hasGround: boolean;
  $canClear: boolean;
  /** The padding above and below the text. */
  $room: number;
}

export const InputContainer = styled.View<ContainerProps>`
  flex-direction: row;
  align-items: center;
  border: ${({ theme, $hasBorder }) => ($hasBorder ? `2px solid ${theme.font.redColor}` : '0px solid transparent')};
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.5 : 1)};
  ${({ $canClear }) => $canClear && 'min-height: 24px;'}
  ${({ theme, $hasGround, $room }) =>
    $hasGround &&
    `padding: ${$room}px 16px; border-radius: 8px; background-color: ${theme.input.background};`}
`;

export const containerProps = (look: FieldLook, room: number): ContainerProps => ({
  $hasBorder: Boolean(look.error && look.useErrorBorder),
  $isDimmed: look.editable === false,
  $hasGround: Boolean(look.useDefaultStyle),
  $canClear: Boolean(look.showClearButton),
  $room: room,
});

/** Text fields on Android have a padding of their own. */
export const TYPED_ROOM = Platform.OS === 'android' ? 4 : 16;

const ClearContainer = styled(SafeTouchable)`
  width: 18px;
  height: 18px;
  margin-left: 12px;
  border-radius: 9px;
`;

export const ClearButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => {
  const theme = useTheme();
  return (
    <ClearContainer
      accessible
      accessibilityRole="button"
      accessibilityLabel={t('acc_search_clear_label')}
      accessibilityHint={t('acc_search_clear_hint')}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
    >
      <Clear tintColor={theme.font.defaultColor} style={{ width: 18, height: 18 }} />
    </ClearContainer>
  );
};
