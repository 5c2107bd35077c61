import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SafeArea } from './SafeArea.android';
import { renderInTheme } from './testing/inTheme';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 360, height: 800 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
  },
}));

const Insets = () => <Text>{JSON.stringify(useSafeAreaInsets())}</Text>;

it("ends the app where Android's bars begin, so that nothing in it has to keep clear of them", () => {
  renderInTheme(
    <SafeArea>
      <Insets />
    </SafeArea>,
  );
  screen.getByText('{"top":0,"right":0,"bottom":0,"left":0}');
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain('"height":24');
  expect(drawn).toContain('"marginBottom":48');
});
