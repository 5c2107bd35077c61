import { colors, type ColorName } from '../theme';
import { createIcon } from './createIcon';

export const { grey, opstap300: green, red, yellow, interaction300: blue } = colors;
/** Amber that can be seen on white as well as on black. */
export const amber = '#d07c00';

export const plain = (path: string, color: string) => createIcon([{ path, color }]);

/** Drawn in the colour of the text, light or dark. */
export const ink = (path: string, board?: string) =>
  createIcon([{ path, color: colors.darkBlue }], [{ path, color: colors.neutral250 }], { board });

export const inkTinted = (path: string, dark: ColorName) =>
  createIcon([{ path, color: colors.darkBlue }], dark);

/** A filled shape with a sign cut out of it. A backing keeps the sign white (dark on yellow) on any ground. */
const backing = 'M12 4A8 8 0 1 1 12 20A8 8 0 1 1 12 4Z';
export const sign = (path: string, color: string, signColor = colors.white) =>
  createIcon([
    { path: backing, color: signColor },
    { path, color },
  ]);

/** Yellow alone could not be seen on white: there it has an outline. */
export const yellowBell = (path: string, outline: string) =>
  createIcon(
    [
      { path, color: yellow },
      { path: outline, color: colors.darkBlue },
    ],
    [{ path, color: yellow }],
  );

/** From one traveller to a crowd, each wider than the one before. They stand below the vehicle's icon. */
export const crowd = (path: string, color: string, board: string) =>
  createIcon([{ path, color }], undefined, { board });
