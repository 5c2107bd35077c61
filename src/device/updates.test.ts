import { reloadAsync } from 'expo-updates';
import type { AppStateStatus } from './appState';
import { followUpdates } from './updates';

let mockEnter = (_state: AppStateStatus) => {};
jest.mock('./appState', () => ({
  addAppStateListener: (listener: typeof mockEnter) => {
    mockEnter = listener;
    return () => {};
  },
}));
jest.mock('expo-updates', () => ({
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => undefined,
  reloadAsync: jest.fn(async () => undefined),
}));

test('an update waits while a restart would lose something', async () => {
  let isAlarmSet = true;
  followUpdates(0, () => !isAlarmSet);
  const comeBack = async () => {
    mockEnter('background');
    mockEnter('active');
    await new Promise(resolve => setTimeout(resolve));
  };
  await comeBack();
  await comeBack();
  expect(reloadAsync).not.toHaveBeenCalled();
  isAlarmSet = false;
  await comeBack();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});
