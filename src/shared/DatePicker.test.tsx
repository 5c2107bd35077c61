import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { DatePicker } from './DatePicker';
import { renderInTheme } from './testing/inTheme';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-05T08:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('a wheel comes back from a date that may not be picked', () => {
  const today = new Date();
  const change = jest.fn();
  renderInTheme(<DatePicker mode="date" date={today} maximumDate={today} onDateChange={change} />);
  const months = screen.UNSAFE_getAllByType(ScrollView)[1]!;
  fireEvent.scroll(months, { nativeEvent: { contentOffset: { y: 80 } } });
  act(() => jest.advanceTimersByTime(200));
  expect(change).toHaveBeenCalledWith(today);
  expect(months.instance.scrollTo).toHaveBeenLastCalledWith({ y: 0, animated: true });
});
