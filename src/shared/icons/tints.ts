import { colors, type ColorName } from '../theme';
import { createIcon } from './createIcon';

export const { grey, opstap300: green, red, yellow, interaction300: blue } = colors;
/** Visible on white and on black. */
export const amber = '#d07c00';

export const plain = (path: string, color: string) => createIcon([{ path, color }]);

/** In the colour of the text. */
export const ink = (path: string, board?: string) =>
  createIcon([{ path, color: colors.darkBlue }], [{ path, color: colors.neutral250 }], { board });

export const inkTinted = (path: string, dark: ColorName) =>
  createIcon([{ path, color: colors.darkBlue }], dark);

/** A filled shape with a cut-out sign. The backing keeps the sign white (dark on yellow) on any background. */
const backing = 'M12 4A8 8 0 1 1 12 20A8 8 0 1 1 12 4Z';
export const sign = (path: string, color: string, signColor = colors.white) =>
  createIcon([
    { path: backing, color: signColor },
    { path, color },
  ]);

/** With an outline, since yellow is invisible on white. */
export const yellowBell = (path: string, outline: string) =>
  createIcon(
    [
      { path, color: yellow },
      { path: outline, color: colors.darkBlue },
    ],
    [{ path, color: yellow }],
  );

/** The levels of crowdedness, each wider than the one before, drawn below the vehicle's icon. */
export const crowd = (path: string, color: string, board: string) =>
  createIcon([{ path, color }], undefined, { board });
