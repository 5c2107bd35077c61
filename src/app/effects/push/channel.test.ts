import { store } from '../../store';
import { assignChannel, retryUnregistrations } from './channel';

const mockMutate = jest.fn<Promise<object>, [{ variables: { input: object } }]>(async () => ({}));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({ mutate: mockMutate }),
  updateAirshipChannelId: () => {},
}));
jest.mock('@/device/pushService', () => ({ getChannelId: async () => 'channel' }));

beforeEach(async () => {
  await assignChannel();
  mockMutate.mockClear();
});

/** The requests to the backend since the last check. */
const told = () => mockMutate.mock.calls.splice(0).map(([{ variables }]) => variables.input);
const offline = () => mockMutate.mockRejectedValueOnce(Object.assign(new Error(), { networkError: {} }));

test('a channel is registered once for each sign-in', async () => {
  await assignChannel('ann');
  await assignChannel('ann');
  expect(told()).toEqual([{ channelId: 'channel' }]);
  await assignChannel();
  expect(told()).toEqual([{ channelId: 'channel', auth0id: 'ann' }]);
  await assignChannel('bob');
  expect(told()).toEqual([{ channelId: 'channel' }]);
  expect(store.getState().device.airshipChannelId).toBe('channel');
});

test('the channel of a traveller whose sign-out was missed goes to the next one', async () => {
  await assignChannel('ann');
  told();
  await assignChannel('bob');
  expect(told()).toEqual([{ channelId: 'channel', auth0id: 'ann' }, { channelId: 'channel' }]);
});

test('a registration whose answer was lost is taken back too', async () => {
  offline();
  await assignChannel('ann');
  await assignChannel();
  expect(told().at(-1)).toEqual({ channelId: 'channel', auth0id: 'ann' });
});

test('who signs out offline is unregistered when the connection is back', async () => {
  await assignChannel('ann');
  offline();
  await assignChannel();
  offline();
  await retryUnregistrations();
  told();
  await retryUnregistrations();
  expect(told()).toEqual([{ channelId: 'channel', auth0id: 'ann' }]);
  await retryUnregistrations();
  expect(told()).toEqual([]);
});

test('who signed in again meanwhile stays registered', async () => {
  await assignChannel('ann');
  offline();
  await assignChannel();
  await assignChannel('ann');
  told();
  await retryUnregistrations();
  expect(told()).toEqual([]);
});
