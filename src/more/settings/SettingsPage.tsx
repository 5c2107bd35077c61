import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Content } from '@/shared/Content';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';

const Column = styled.View`
  width: 100%;
  max-width: ${columnWidth()}px;
`;

/** The frame of every screen with settings. A list that is all there is begins right under the header. */
export const SettingsPage = ({ children, noTopPadding }: { children: ReactNode; noTopPadding?: boolean }) => (
  <SceneContainer>
    <Content transparent noTopPadding={noTopPadding}>
      <Column>{children}</Column>
    </Content>
  </SceneContainer>
);
