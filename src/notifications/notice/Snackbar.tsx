import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import { TAB_BAR_HEIGHT } from '@/shared/sizes';
import { snackbar } from './notices';
import { Slide } from './Slide';

const Box = styled.View<{ $inset: number }>`
  align-self: center;
  width: 100%;
  max-width: ${columnWidth(16)}px;
  padding: 0 16px ${({ $inset }) => $inset + TAB_BAR_HEIGHT + 12}px;
`;

const Message = styled(Text)`
  padding: 14px 16px;
  border-radius: 8px;
  overflow: hidden;
  border: 1px solid ${colors.neutral600};
  background-color: ${colors.black};
`;

export const Snackbar = () => {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <Slide content={snackbar.useShown()} from="bottom">
      {text => (
        <Box $inset={bottom} pointerEvents="none">
          <Message neutral250 numberOfLines={10}>
            {text}
          </Message>
        </Box>
      )}
    </Slide>
  );
};
