import styled from 'styled-components/native';

export const ListGroup = styled.View`
  width: 100%;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.list.group.border};
`;
