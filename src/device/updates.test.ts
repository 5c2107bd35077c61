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

const enter = async (...states: AppStateStatus[]) => {
  states.forEach(state => mockEnter(state));
  await new Promise(resolve => setTimeout(resolve));
};
beforeEach(() => jest.mocked(reloadAsync).mockClear());

test('an update waits while a restart would lose something', async () => {
  let isAlarmSet = true;
  followUpdates(0, () => !isAlarmSet);
  await enter('background', 'active');
  await enter('background', 'active');
  expect(reloadAsync).not.toHaveBeenCalled();
  isAlarmSet = false;
  await enter('background', 'active');
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});

test('an update waits for an absence, not for the control centre of an iPhone', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  followUpdates(900_000, () => true);
  await enter('background', 'active');
  clock.mockReturnValue(900_000);
  await enter('inactive', 'active');
  expect(reloadAsync).not.toHaveBeenCalled();
  await enter('inactive', 'background');
  clock.mockReturnValue(1_800_000);
  await enter('active');
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  clock.mockRestore();
});
