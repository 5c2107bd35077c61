import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ThemeProvider } from 'styled-components/native';
import { Sheet } from './Sheet';
import { SheetScrollView } from './SheetScroll';
import { light } from './theme';

test('mounts on phones with a handle and scrolling content', () => {
  render(
    <ThemeProvider theme={light}>
      <Sheet index={1} snapPoints={[100, '70%', '98%']} renderHandle={() => <Text>Market Square</Text>}>
        <SheetScrollView>
          <Text>Line 12</Text>
        </SheetScrollView>
      </Sheet>
    </ThemeProvider>,
  );
  expect(screen.getByText('Line 12')).toBeTruthy();
  expect(screen.getByText('Market Square')).toBeTruthy();
});
