import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { getNewTheme } from '../theme';

/** Renders an element with the providers that shared components need. */
export const renderInTheme = (element: ReactElement, theme = 'light') =>
  render(element, {
    wrapper: ({ children }) => <ThemeProvider theme={getNewTheme(theme)}>{children}</ThemeProvider>,
  });
