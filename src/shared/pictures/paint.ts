import { useTheme } from 'styled-components/native';
import { colors } from '../theme';

/** The colours of all pictures, for the light and the dark theme. */
export const day = {
  sky: colors.primary100,
  glow: colors.primary200,
  far: '#e9ebec',
  near: '#d5d9dc',
  pane: colors.white,
  leaf: colors.opstap250,
  trunk: '#8d6b4f',
  road: '#c3c8cc',
  line: colors.white,
  ink: colors.darkBlue,
  glass: '#cfe0ee',
  body: colors.yellow,
  shade: '#e9bf00',
  light: colors.white,
  chalk: colors.white,
  screen: '#eef4f9',
  accent: colors.red,
  route: colors.interaction300,
  skin: '#e2a982',
  coat: colors.opstap300,
};

const night: typeof day = {
  ...day,
  sky: '#2f363b',
  glow: '#3b444a',
  far: '#424a50',
  near: '#515b62',
  pane: '#f5d96a',
  leaf: colors.opstap350,
  trunk: '#6f5340',
  road: '#5d6870',
  line: '#8a949b',
  ink: '#14171a',
  glass: '#f7e7a6',
  light: colors.primary100,
  chalk: '#566068',
  screen: '#4a535a',
  route: colors.interaction200,
};

export const usePaint = () => (useTheme().name === 'dark' ? night : day);
