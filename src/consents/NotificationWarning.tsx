import styled, { useTheme } from 'styled-components/native';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';

const Banner = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  width: 100%;
  padding: 12px 16px;
  background-color: ${({ theme }) => theme.messageBanner.background};
  outline-offset: -4px;
`;

/** Explains why notifications don't work, and opens the settings. */
export const NotificationWarning = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Banner accessibilityRole="button" onPress={onPress}>
    <Text small bold color="messageBanner.text" style={{ flex: 1 }}>
      {text}
    </Text>
    <ArrowRight large tintColor={useTheme().messageBanner.text} />
  </Banner>
);
