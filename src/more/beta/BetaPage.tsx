import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';

const Column = styled.View`
  flex-grow: 1;
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  gap: 16px;
  padding: 24px 16px;
`;

/** The layout of all beta screens; `picture` has the full width. */
export const BetaPage = ({ children, picture }: { children: ReactNode; picture?: ReactNode }) => (
  <NonCenteredSceneContainer>
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      {picture}
      <Column>{children}</Column>
    </ScrollView>
  </NonCenteredSceneContainer>
);
