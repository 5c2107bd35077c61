import type { ViewProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Recurring } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';

const Box = styled.View`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  flex-shrink: 1;
  gap: 4px;
  padding: 4px 8px;
  border-radius: 4px;
`;

interface Props extends ViewProps {
  text?: string | null;
  background?: string;
  /** For announcements that are only valid on certain days. */
  isRecurring?: boolean;
}

/** A date or period. */
export const DateBadge = ({ text, background, isRecurring = false, style, ...props }: Props) => {
  const { font } = useTheme();
  return (
    <Box {...props} style={[{ backgroundColor: background }, style]}>
      {isRecurring && <Recurring small tintColor={font.defaultColor} />}
      <Text small medium style={{ flexShrink: 1 }}>
        {text}
      </Text>
    </Box>
  );
};
