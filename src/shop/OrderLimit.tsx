import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Text } from '@/shared/Text';

const LimitBox = styled.View`
  padding: 8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.ticketComponent.default.orderLimitContainer.background};
`;

/** Explains why no more tickets of this type can be bought. */
export const OrderLimit = ({ children }: { children: ReactNode }) => (
  <LimitBox>
    <Text small medium color="ticketComponent.default.orderLimitContainer.text">
      {children}
    </Text>
  </LimitBox>
);
