import { store } from '../../store';
import { registerChannel, unregisterChannel, retryUnregistrations } from './channel';

const mockMutate = jest.fn<Promise<object>, [{ variables: { input: object } }]>(async () => ({}));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({ mutate: mockMutate }),
  updateAirshipChannelId: () => {},
}));
jest.mock('@/device/pushService', () => ({ getChannelId: async () => 'channel' }));

/** What the backend was told since the last look. */
const told = () => mockMutate.mock.calls.splice(0).map(([{ variables }]) => variables.input);
const offline = () => mockMutate.mockRejectedValueOnce(Object.assign(new Error(), { networkError: {} }));

test('a channel is registered once for each sign-in', async () => {
  await registerChannel('ann');
  await registerChannel('ann');
  expect(told()).toEqual([{ channelId: 'channel' }]);
  await unregisterChannel('ann');
  expect(told()).toEqual([{ channelId: 'channel', auth0id: 'ann' }]);
  await registerChannel('bob');
  expect(told()).toEqual([{ channelId: 'channel' }]);
  expect(store.getState().device.airshipChannelId).toBe('channel');
});

test('who signs out offline is unregistered when the connection is back', async () => {
  offline();
  await unregisterChannel('ann');
  offline();
  await retryUnregistrations();
  told();
  await retryUnregistrations();
  expect(told()).toEqual([{ channelId: 'channel', auth0id: 'ann' }]);
  await retryUnregistrations();
  expect(told()).toEqual([]);
});

test('who signed in again meanwhile stays registered', async () => {
  offline();
  await unregisterChannel('ann');
  await registerChannel('ann');
  told();
  await retryUnregistrations();
  expect(told()).toEqual([]);
});
