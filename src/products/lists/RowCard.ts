import styled from 'styled-components/native';

/** A card with a text and a button, side by side if they fit. */
export const RowCard = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;
