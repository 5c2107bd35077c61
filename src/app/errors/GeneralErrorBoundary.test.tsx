import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInTheme } from '@/shared/testing/inTheme';
import { captureException } from '@/telemetry/analytics';
import { addTag } from '@/telemetry/sentry';
import { GeneralErrorBoundary } from './GeneralErrorBoundary';

let mockHandler: (error: unknown, isFatal: boolean) => void;
jest.mock('@/device/scriptErrors', () => ({
  handleScriptErrors: (given: typeof mockHandler) => void (mockHandler = given),
}));
jest.mock('@/telemetry/sentry', () => ({ addTag: jest.fn(), init: () => {} }));
jest.mock('@/telemetry/analytics', () => ({ captureException: jest.fn(async () => {}) }));

const fault = new Error('broken');
const Broken = () => {
  throw fault;
};
const reportedId = () => jest.mocked(addTag).mock.lastCall![1];

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => expect(captureException).toHaveBeenLastCalledWith(fault));

test('a screen that cannot be drawn gives way to the error page, with the id of its report', () => {
  renderInTheme(
    <GeneralErrorBoundary>
      <Broken />
    </GeneralErrorBoundary>,
  );
  expect(reportedId()).toMatch(/^\w{10}cdc$/);
  expect(screen.getByText(`error code: ${reportedId()}`)).toBeTruthy();
});

test('of errors elsewhere only a fatal one takes the app away', () => {
  renderInTheme(
    <GeneralErrorBoundary>
      <Text>Departures</Text>
    </GeneralErrorBoundary>,
  );
  act(() => mockHandler(fault, false));
  expect(screen.getByText('Departures')).toBeTruthy();
  act(() => mockHandler(fault, true));
  expect(reportedId()).toMatch(/geh$/);
  expect(screen.getByText(`error code: ${reportedId()}`)).toBeTruthy();
});
