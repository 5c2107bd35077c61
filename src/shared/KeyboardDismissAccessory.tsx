import { InputAccessoryView, Platform } from 'react-native';
import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';

interface Props {
  /** The text inputs that name this id as their accessory get the bar. */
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

/** An iPhone's keyboard has no key that hides it: this bar above it has one. */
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
