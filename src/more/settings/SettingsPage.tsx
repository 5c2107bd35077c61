import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Content } from '@/shared/Content';
import { SceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';

const Column = styled.View`
  width: 100%;
  max-width: ${columnWidth()}px;
`;

/** The layout of all settings screens. `noTopPadding` is for screens with a single list. */
export const SettingsPage = ({ children, noTopPadding }: { children: ReactNode; noTopPadding?: boolean }) => (
  <SceneContainer>
    <Content transparent noTopPadding={noTopPadding}>
      <Column>{children}</Column>
    </Content>
  </SceneContainer>
);
