import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { useRailWidth } from '@/shared/railWidth';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import { snackbar } from './notices';
import { Slide } from './Slide';

/** Below the header, since it would cover the buttons at the bottom of many screens. */
const BELOW_HEADER = 72;

const Box = styled.View<{ $inset: number }>`
  align-self: center;
  width: 100%;
  max-width: ${columnWidth(16)}px;
  padding: ${({ $inset }) => $inset + BELOW_HEADER}px 16px 0;
`;

const Message = styled(Text)`
  padding: 14px 16px;
  border-radius: 8px;
  overflow: hidden;
  border: 1px solid ${colors.neutral600};
  background-color: ${colors.black};
`;

const SnackbarView = ({ text }: { text: string }) => {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // Not in `Snackbar`, which is always mounted: the width changes during the start, and React would render again before
  // the browser paints the first screen.
  const rail = useRailWidth();
  return (
    // Centred beside the tabs, as the screens are.
    <Box $inset={top} pointerEvents="none" style={{ left: rail / 2 }}>
      <Message neutral250 numberOfLines={10}>
        {text}
      </Message>
    </Box>
  );
};

export const Snackbar = () => (
  <Slide content={snackbar.useShown()}>{text => <SnackbarView text={text} />}</Slide>
);
