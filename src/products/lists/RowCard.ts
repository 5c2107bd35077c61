import styled from 'styled-components/native';

/** A card whose words and button stand side by side for as long as there is room. */
export const RowCard = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;
