import { act, fireEvent, screen } from '@testing-library/react-native';
import { playHaptic } from '@/device/haptics';
import { announceForAccessibility } from '@/device/screenReader';
import { Slider } from './Slider';
import { renderInTheme } from './testing/inTheme';

jest.mock('@/device/haptics', () => ({ playHaptic: jest.fn() }));
jest.mock('@/device/screenReader', () => ({ announceForAccessibility: jest.fn() }));

test('answers every step, also the one that leads nowhere', () => {
  jest.useFakeTimers();
  const complete = jest.fn();
  renderInTheme(
    <Slider
      steps={['1', '2', '3', '4', '5', '6', '7', '8', 'All']}
      value={1}
      onSlideComplete={complete}
      accessibility={{
        onChange: 'acc_favorite_stops_widget_number_of_stops_value',
        minusButtonLabel: 'previous',
        minusButtonHint: 'previous',
        plusButtonLabel: 'next',
        plusButtonHint: 'next',
      }}
    />,
  );
  const steps = ['Previous', 'Previous', 'Next', 'Next', 'Next', 'Next'];
  steps.forEach(label => fireEvent.press(screen.getByLabelText(label)));
  act(() => jest.advanceTimersByTime(100));
  expect(complete.mock.calls.flat()).toEqual([0, 0, 1, 2, 3, 4]);
  expect(jest.mocked(playHaptic).mock.calls.flat()).toEqual([
    'impactHeavy',
    'impactHeavy',
    'impactLight',
    'impactLight',
    'impactLight',
    'impactMedium',
  ]);
  expect(announceForAccessibility).toHaveBeenLastCalledWith('Selected number: 5');
});

test('reports the step that it shows when the finger moves and leaves at the same moment', () => {
  const complete = jest.fn();
  const key = 'next';
  const accessibility = {
    onChange: 'acc_favorite_stops_widget_number_of_stops_value',
    minusButtonLabel: key,
    minusButtonHint: key,
    plusButtonLabel: key,
    plusButtonHint: key,
  } as const;
  renderInTheme(
    <Slider steps={[1, 2, 3]} value={0} onSlideComplete={complete} accessibility={accessibility} />,
  );
  const track = screen.UNSAFE_getByProps({ pointerEvents: 'box-only' });
  fireEvent(track, 'layout', { nativeEvent: { layout: { width: 228 } } });
  act(() => {
    track.props.onResponderMove({ nativeEvent: { locationX: 214 } });
    track.props.onResponderRelease();
  });
  expect(complete).toHaveBeenCalledWith(2);
});
