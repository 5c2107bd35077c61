import styled from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import { mdiAccount } from '@/shared/moreGlyphs';
import { colors } from '@/shared/theme';

const Ground = styled.View`
  width: 75px;
  height: 75px;
  margin-bottom: 16px;
  border-radius: 38px;
  align-items: center;
  justify-content: center;
  background-color: ${colors.yellow};
`;

export const Avatar = () => (
  <Ground>
    <Glyph name={mdiAccount} size={48} color={colors.darkBlue} />
  </Ground>
);
