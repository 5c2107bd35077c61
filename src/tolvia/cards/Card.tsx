import styled from 'styled-components/native';

/** Of the joint ticket itself, not of one that is held. */
export const Card = styled.View`
  gap: 16px;
  padding: 24px 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.tolvia.card.background};
`;
