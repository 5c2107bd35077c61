import type { ReactNode } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { light } from '../theme';

/** Around a scene that stands on a pale ground in both themes. */
export const AlwaysDay = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={light}>{children}</ThemeProvider>
);
