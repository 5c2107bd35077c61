import { StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Theme } from './theme';

const sheets = new Map<string, unknown>();

/**
 * A style sheet made from the theme, built once for each theme. The name is the key under which it is kept, so each
 * caller needs one of its own.
 */
export const createStyleSheetHook =
  <Styles extends StyleSheet.NamedStyles<Styles>>(name: string, build: (theme: Theme) => Styles) =>
  (): Styles => {
    const theme = useTheme();
    const key = `${name}-${theme.name}`;
    if (!sheets.has(key)) sheets.set(key, StyleSheet.create(build(theme)));
    return sheets.get(key) as Styles;
  };
