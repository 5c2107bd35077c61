import type { ReactNode } from 'react';
import styled from 'styled-components/native';

const Page = styled.View`
  flex: 1;
  gap: 16px;
  padding: 24px 0;
`;

const Content = styled.View`
  flex: 1;
  align-items: center;
  gap: 16px;
`;

/** The layout of each step, with buttons at the bottom. */
export const ReadingPage = ({ children, buttons }: { children: ReactNode; buttons?: ReactNode }) => (
  <Page>
    <Content>{children}</Content>
    {buttons}
  </Page>
);
