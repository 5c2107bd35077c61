import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Button, type ButtonProps } from './Button';
import { ChevronDown, ChevronUp } from './icons';

interface Props extends Pick<
  ButtonProps,
  'onPress' | 'accessible' | 'accessibilityLabel' | 'accessibilityHint'
> {
  title?: string;
  icon?: 'up' | 'down';
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const Wrapper = styled.View`
  margin: 12px 24px;
`;

/** For "earlier" above a list and "later" below it. */
export const LoadMoreButton = ({ title, icon, isLoading = false, accessible, style, ...props }: Props) => {
  const theme = useTheme();
  const Chevron = icon === 'up' ? ChevronUp : ChevronDown;
  return (
    <Wrapper style={style}>
      <Button
        {...props}
        type="secondary"
        text={title}
        loading={isLoading}
        icon={<Chevron tintColor={theme.font.defaultColor} />}
        iconRight
        accessible={isLoading ? false : accessible}
      />
    </Wrapper>
  );
};
