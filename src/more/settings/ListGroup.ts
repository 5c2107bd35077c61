import styled from 'styled-components/native';

/** Holds the rows that belong together. */
export const ListGroup = styled.View`
  width: 100%;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.list.group.border};
`;
