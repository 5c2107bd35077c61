import { StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Theme } from './theme';

const sheets = new Map<string, unknown>();

/** Creates a style sheet from the theme, once per theme. Cached under the name, which must be unique. */
export const createStyleSheetHook =
  <Styles extends StyleSheet.NamedStyles<Styles>>(name: string, build: (theme: Theme) => Styles) =>
  (): Styles => {
    const theme = useTheme();
    const key = `${name}-${theme.name}`;
    if (!sheets.has(key)) sheets.set(key, StyleSheet.create(build(theme)));
    return sheets.get(key) as Styles;
  };
