import { fireEvent, screen } from '@testing-library/react-native';
import { DateTimePicker } from './DateTimePicker';
import { renderInTheme } from './testing/inTheme';

const now = new Date('2027-01-05T08:00:30Z');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const picker = (initialDate: Date, onConfirm: () => void, visible = true) => (
  <DateTimePicker
    showTimestampChoiceTabs
    visible={visible}
    initialDate={initialDate}
    onHide={jest.fn()}
    onConfirm={onConfirm}
  />
);
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

test('begins at the present when the given moment has passed', () => {
  const confirm = jest.fn();
  renderInTheme(picker(new Date('2027-01-05T07:00:00Z'), confirm));
  press('Confirm date and time');
  expect(confirm).toHaveBeenCalledWith(now, 'date', 'DEPARTURE');
});

test('tells how the moment was picked', () => {
  const confirm = jest.fn();
  renderInTheme(picker(new Date('2027-01-05T12:00:00Z'), confirm));
  press('Leaving tomorrow');
  fireEvent.press(screen.getByRole('tab', { name: 'Arrival' }));
  press('Confirm date and time');
  expect(confirm).toHaveBeenCalledWith(new Date('2027-01-06T03:00:00Z'), 'tomorrow', 'ARRIVAL');
});

test('refuses a moment that has passed until another is picked', () => {
  const confirm = jest.fn();
  renderInTheme(picker(now, confirm));
  screen.rerender(picker(new Date('2027-01-05T07:59:59Z'), confirm));
  expect(screen.getByText('The time cannot be in the past')).toBeTruthy();
  press('Confirm date and time');
  expect(confirm).not.toHaveBeenCalled();
  press('Leaving now');
  press('Confirm date and time');
  expect(confirm).toHaveBeenCalledWith(now, 'now', 'DEPARTURE');
});
