import styled from 'styled-components/native';
import { SafeTouchable } from './SafeTouchable';
import { shadow } from './styleUtil';

export const Card = styled.View`
  width: 100%;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const ClickableCard = styled(SafeTouchable)`
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
  ${shadow}
`;

/** Looks like a `Card` at full width, but can't be pressed. */
export const PlainCard = styled.View`
  width: 100%;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
  ${shadow}
`;
