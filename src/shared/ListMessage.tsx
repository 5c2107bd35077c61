import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Button } from './Button';
import { HighlightText } from './HighlightText';
import { getFontFamily, Text } from './Text';

interface Props {
  title?: string;
  message: string;
  /** The part of the message that is highlighted. */
  messageHighlight?: string;
  messageHighlightStyle?: StyleProp<TextStyle>;
  buttonTitle?: string;
  buttonIcon?: ReactElement;
  onButtonPressed?: () => void;
  secondaryButtonTitle?: string;
  secondaryButtonIcon?: ReactElement;
  onSecondaryButtonPressed?: () => void;
  marginHorizontal?: number;
}

const MessageCard = styled.View`
  padding: 16px;
  gap: 16px;
  align-items: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const MessageRow = styled.View`
  flex-direction: row;
`;

const centred = { textAlign: 'center' } as const;
const wide = { alignSelf: 'stretch' } as const;

/** Shown instead of an empty list. */
export const ListMessage = ({
  title,
  message,
  messageHighlight,
  messageHighlightStyle,
  buttonTitle,
  buttonIcon,
  onButtonPressed,
  secondaryButtonTitle,
  secondaryButtonIcon,
  onSecondaryButtonPressed,
  marginHorizontal = 0,
}: Props) => {
  const theme = useTheme();
  const messageLook = { fontFamily: getFontFamily(theme, { light: true }), flex: 1 };
  return (
    <MessageCard style={{ marginHorizontal }}>
      {title && (
        <Text bold style={centred}>
          {title}
        </Text>
      )}
      {messageHighlight ? (
        <MessageRow>
          <HighlightText
            text={message}
            highlight={messageHighlight}
            highlightStyle={messageHighlightStyle}
            style={[messageLook, centred]}
          />
        </MessageRow>
      ) : (
        <Text light style={centred}>
          {message}
        </Text>
      )}
      {buttonTitle && onButtonPressed && (
        <Button text={buttonTitle} icon={buttonIcon} onPress={onButtonPressed} style={wide} />
      )}
      {secondaryButtonTitle && onSecondaryButtonPressed && (
        <Button
          type="secondary"
          text={secondaryButtonTitle}
          icon={secondaryButtonIcon}
          onPress={onSecondaryButtonPressed}
          style={wide}
        />
      )}
    </MessageCard>
  );
};
