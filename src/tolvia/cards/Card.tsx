import styled from 'styled-components/native';

/** For the joint ticket as a product, not for a bought one. */
export const Card = styled.View`
  gap: 16px;
  padding: 24px 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.tolvia.card.background};
`;
