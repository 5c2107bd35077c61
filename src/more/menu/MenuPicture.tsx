import styled, { useTheme } from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import {
  mdiAccount,
  mdiBell,
  mdiBusMarker,
  mdiCog,
  mdiEmailOutline,
  mdiFlask,
  mdiMessageDraw,
} from '@/shared/moreGlyphs';
import { colors } from '@/shared/theme';

const glyphs = {
  ride: mdiBusMarker,
  bell: mdiBell,
  inbox: mdiEmailOutline,
  profile: mdiAccount,
  settings: mdiCog,
  beta: mdiFlask,
  feedback: mdiMessageDraw,
};

const Ground = styled.View`
  width: 44px;
  height: 44px;
  border-radius: 22px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => (theme.name === 'dark' ? colors.darkBlueHover : colors.primary200)};
`;

const Dot = styled.View`
  position: absolute;
  top: 10px;
  right: 9px;
  width: 10px;
  height: 10px;
  border-radius: 5px;
  border: 2px solid ${({ theme }) => (theme.name === 'dark' ? colors.darkBlueHover : colors.primary200)};
  background-color: ${({ theme }) => theme.notificationBullet.background};
`;

interface Props {
  name: keyof typeof glyphs;
  /** Adds a dot for news. */
  hasNews?: boolean;
}

export const MenuPicture = ({ name, hasNews }: Props) => {
  const theme = useTheme();
  return (
    <Ground>
      <Glyph name={glyphs[name]} color={theme.font.defaultColor} />
      {hasNews && <Dot />}
    </Ground>
  );
};
