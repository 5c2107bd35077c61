import type { ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { SafeTouchable, type SafeTouchableProps } from './SafeTouchable';
import { shadow } from './shadow';

export const Card = styled.View`
  width: 100%;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Clickable = styled(SafeTouchable)`
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const ClickableCard = ({ style, ...props }: SafeTouchableProps) => (
  <Clickable {...props} style={[shadow, style]} />
);

const Plain = styled.View`
  width: 100%;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Looks like a `Card` at full width, but can't be pressed. */
export const PlainCard = ({ style, ...props }: ViewProps) => <Plain {...props} style={[shadow, style]} />;
