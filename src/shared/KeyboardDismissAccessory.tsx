import { InputAccessoryView, Platform } from 'react-native';
import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';

interface Props {
  /** Text inputs use this id as their `inputAccessoryViewID`. */
  nativeID: string;
  dismiss: () => void;
}

const HideContainer = styled.View`
  width: 100%;
  padding: 8px;
  align-items: flex-end;
`;

const HideButton = styled(SafeTouchable)`
  padding: 8px 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.keyboardDismiss.background};
`;

/** A bar above the keyboard with a button that hides it, since the keyboard on iOS has none. */
export const KeyboardDismissAccessory = ({ nativeID, dismiss }: Props) =>
  Platform.OS === 'ios' && (
    <InputAccessoryView nativeID={nativeID}>
      <HideContainer>
        <HideButton
          accessibilityRole="button"
          accessibilityLabel={t('acc_hide_keyboard')}
          hitSlop={8}
          onPress={dismiss}
        >
          <Text color="font.highlightColor">{t('hide_keyboard')}</Text>
        </HideButton>
      </HideContainer>
    </InputAccessoryView>
  );
