import type { ReactElement, ReactNode } from 'react';
import {
  StyleSheet,
  type AccessibilityProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { GreenCheck } from './icons';
import { LoadingIndicator } from './LoadingIndicator';
import { SafeTouchable, type SafeTouchableProps } from './SafeTouchable';
import { Text } from './Text';
import type { Theme } from './theme';

type ButtonType = keyof Theme['button'];

export interface ButtonProps
  extends AccessibilityProps, Pick<SafeTouchableProps, 'onPress' | 'tabIndex' | 'testID'> {
  text?: string;
  /** A string is used like `text`; elements replace the whole content. */
  children?: ReactNode;
  type?: ButtonType;
  disabled?: boolean;
  loading?: boolean;
  loadingText?: string;
  success?: boolean;
  successText?: string;
  icon?: ReactElement;
  iconRight?: boolean;
  wide?: boolean;
  noPadding?: boolean;
  maxFontSizeMultiplier?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const Container = styled(SafeTouchable)<{ $type: ButtonType; $noPadding?: boolean; $dimmed?: boolean }>`
  min-width: 100px;
  min-height: 50px;
  padding: ${({ $noPadding }) => ($noPadding ? '0' : '14px 20px')};
  border-radius: 8px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  background-color: ${({ theme, $type }) => theme.button[$type].background};
  opacity: ${({ $dimmed }) => ($dimmed ? 0.5 : 1)};
`;

const StatusRow = styled.View<{ $wide?: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  ${({ $wide }) => $wide && 'width: 100%;'}
`;

const Label = styled(Text)<{ $type: ButtonType; $wide?: boolean }>`
  color: ${({ theme, $type }) => theme.button[$type].text};
  text-align: center;
  flex-shrink: 1;
  ${({ $wide }) => $wide && 'flex-grow: 1;'}
`;

export const Button = ({
  text,
  children,
  type = 'primary',
  onPress,
  disabled = false,
  loading = false,
  loadingText,
  success = false,
  successText,
  icon,
  iconRight = false,
  wide,
  noPadding,
  maxFontSizeMultiplier,
  textStyle,
  style,
  ...rest
}: ButtonProps) => {
  const theme = useTheme();
  const isDimmed = disabled && !loading;
  // A dimmed yellow button would still look enabled, so it becomes a secondary one.
  const look = isDimmed ? 'secondary' : type;
  const label = (words: ReactNode, fills = false) => (
    <Label bold $type={look} $wide={fills} maxFontSizeMultiplier={maxFontSizeMultiplier} style={textStyle}>
      {words}
    </Label>
  );

  const usual = () => {
    if (children && typeof children !== 'string') return children;
    return (
      <>
        {!iconRight && icon}
        {label(text ?? children, wide)}
        {iconRight && icon}
      </>
    );
  };

  const content = () => {
    if (loading) {
      const indicator = <LoadingIndicator size={22} color={theme.button.primary.text} />;
      return loadingText ? (
        <StatusRow $wide={wide}>
          {indicator}
          {label(loadingText)}
        </StatusRow>
      ) : (
        <>
          {/* Keeps its room, so that the button has the same size as before. */}
          <StatusRow $wide={wide} style={{ flexShrink: 1, opacity: 0 }}>
            {usual()}
          </StatusRow>
          <StatusRow style={StyleSheet.absoluteFill}>{indicator}</StatusRow>
        </>
      );
    }
    if (success) {
      return (
        <StatusRow $wide={wide}>
          <GreenCheck large />
          {successText && label(successText)}
        </StatusRow>
      );
    }
    return usual();
  };

  return (
    <Container
      accessibilityLabel={text}
      {...rest}
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled || loading}
      onPress={onPress}
      style={style}
      $type={look}
      $noPadding={noPadding}
      $dimmed={isDimmed}
    >
      {content()}
    </Container>
  );
};
