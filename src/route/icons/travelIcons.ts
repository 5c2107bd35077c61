import { useTheme } from 'styled-components/native';
import { createIcon, type Icon } from '@/shared/icons';
import { mdiScooter, mdiTransitTransfer } from '@/shared/moreGlyphs';
import { colors } from '@/shared/theme';

export { Bicycle, Bus, Subway, Train, Tram } from '@/shared/icons';
export { Options as MoreSteps, Walk } from '@/shared/moreIcons';

const plain = (path: string): Icon => createIcon([{ path, color: colors.grey }]);

export const Scooter = plain(mdiScooter);
export const Transfers = plain(mdiTransitTransfer);

/** The common colour of all icons in a row. */
export const useTravelTint = () => {
  const { routeplanner, font } = useTheme();
  return routeplanner.routeResult.iconOverride ?? font.defaultColor;
};
