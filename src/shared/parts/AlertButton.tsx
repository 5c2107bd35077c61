import styled, { useTheme } from 'styled-components/native';
import { LoadingIndicator } from '../LoadingIndicator';
import { SafeTouchable } from '../SafeTouchable';
import { sideBySide } from '../styleUtil';
import { Text } from '../Text';

interface Props {
  text: string;
  onPress?: () => void;
  emphasize?: boolean;
  loading?: boolean;
}

const Container = styled.View`
  min-height: 58px;
  background-color: ${({ theme }) => theme.modal.button.background};
`;

/** In the gap to the button on the left. Hidden in front of the first one in a row, where it is outside the dialog. */
const Divider = styled.View`
  position: absolute;
  top: 4px;
  bottom: 4px;
  left: -2px;
  width: 2px;
  background-color: ${({ theme }) => theme.modal.button.spacer};
`;

const Touchable = styled(SafeTouchable)`
  flex-grow: 1;
  padding: 4px 8px;
  align-items: center;
  justify-content: center;
  outline-offset: -4px;
`;

/** In milliseconds: blocks further presses, since the action may take a while. */
const GUARD = 10_000;

export const AlertButton = ({ text, onPress, emphasize = false, loading = false }: Props) => {
  const theme = useTheme();
  return (
    <Container style={sideBySide}>
      <Divider />
      <Touchable
        accessible
        accessibilityRole="button"
        accessibilityLabel={text}
        accessibilityState={{ busy: loading }}
        disabled={loading}
        disableTimeInMs={GUARD}
        onPress={onPress}
      >
        {loading ? (
          <LoadingIndicator size={22} color={theme.button.primary.text} />
        ) : (
          <Text
            bold
            color={emphasize ? 'modal.button.text.emphasize' : 'modal.button.text.default'}
            style={{ textAlign: 'center' }}
          >
            {text}
          </Text>
        )}
      </Touchable>
    </Container>
  );
};
