import { act, fireEvent, screen } from '@testing-library/react-native';
import { sendFeedback } from '@/device/feedback';
import { renderInTheme } from '@/shared/testing/inTheme';
import { identifyUser, setUserAttribute, show } from '@/telemetry/bugReporter';
import { HttpError } from '@/utils/http';
import { FeedbackForm } from './FeedbackForm';

jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  SENTRY_DSN: 'https://key@crashes.example/7',
}));
jest.mock('@/device/feedback', () => ({ sendFeedback: jest.fn() }));
jest.useFakeTimers();

const press = async (name: string | RegExp) => {
  await act(async () => jest.advanceTimersByTime(1000));
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
};

test('what a traveller writes is sent as what it is, and stays until it has arrived', async () => {
  setUserAttribute('Device class', 'high');
  identifyUser('noor@ravelo.example', 'Noor');
  renderInTheme(<FeedbackForm />);
  expect(screen.queryByText('Give feedback on the app')).toBeNull();
  await act(() => show('light'));
  await press(/^Comment/);
  fireEvent.changeText(screen.getByLabelText('What do you want to tell us?'), 'More trams!');

  jest.mocked(sendFeedback).mockRejectedValueOnce(new HttpError('Network Error'));
  await press('Send');
  expect(screen.getByText(/No internet access/)).toBeTruthy();
  expect(screen.getByDisplayValue('More trams!')).toBeTruthy();

  await press('Send');
  expect(screen.getByText(/^Thank you!/)).toBeTruthy();
  expect(sendFeedback).toHaveBeenLastCalledWith(
    expect.objectContaining({ dsn: 'https://key@crashes.example/7' }),
    {
      kind: 'feedback',
      message: 'More trams!',
      from: { email: 'noor@ravelo.example', name: 'Noor' },
      attributes: { 'Device class': 'high' },
    },
  );
  await act(() => show('light'));
  expect(screen.queryByDisplayValue('More trams!')).toBeNull();
});
