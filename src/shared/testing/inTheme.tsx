import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { getNewTheme } from '../theme';

/** Renders a part of the design system as the app would, in one of the two themes. */
export const renderInTheme = (element: ReactElement, theme = 'light') =>
  render(element, {
    wrapper: ({ children }) => <ThemeProvider theme={getNewTheme(theme)}>{children}</ThemeProvider>,
  });
