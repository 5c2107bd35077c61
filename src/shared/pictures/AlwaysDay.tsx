import type { ReactNode } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { light } from '../theme';

/** For pictures whose background is pale in both themes. */
export const AlwaysDay = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={light}>{children}</ThemeProvider>
);
