import { colors } from './theme/colors';
import { dark } from './theme/dark';
import { light } from './theme/light';

export { fixedTheme, lightTheme } from './theme/light';
export type { ColorName } from './theme/colors';
export { colors, dark, light };

export type Theme = typeof light;

type PathsTo<Leaf, Node> = {
  [Key in keyof Node & string]: Node[Key] extends Leaf
    ? Key
    : Node[Key] extends object
      ? `${Key}.${PathsTo<Leaf, Node[Key]>}`
      : never;
}[keyof Node & string];

/** The path of a colour in the theme, such as "font.subtileColor". */
export type ThemePath = PathsTo<string | undefined, Omit<Theme, 'name' | 'icon'>>;

/** Returns the same object for the same name, so themes can be compared by identity. */
export const getNewTheme = (name?: string): Theme => (name === 'light' ? light : dark);

export const themeColor = (theme: Theme, path: ThemePath): string | undefined => {
  let node: unknown = theme;
  for (const key of path.split('.')) node = (node as Record<string, unknown> | undefined)?.[key];
  return typeof node === 'string' ? node : undefined;
};

declare module 'styled-components/native' {
  interface DefaultTheme extends Theme {}
}
