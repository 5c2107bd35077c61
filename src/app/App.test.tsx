import { fireEvent, render, screen } from '@testing-library/react-native';
import { App } from './App';

// The default mocks lack functions that the app's start uses.
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler: () => undefined,
  setNotificationChannelAsync: async () => null,
  addNotificationResponseReceivedListener: () => ({ remove: () => undefined }),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => undefined,
}));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: false }),
  addNetworkStateListener: () => ({ remove: () => undefined }),
}));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
  },
}));

test('starts on a phone that is offline, and leads from the welcome page to the tabs', async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockReturnValue();
  render(<App />);
  fireEvent.press(await screen.findByText('Skip', {}, { timeout: 10_000 }));
  await screen.findByText('Search', {}, { timeout: 10_000 });
  expect(screen.getAllByRole('tab')).toHaveLength(5);
});
