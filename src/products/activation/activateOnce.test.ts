import { ApolloError } from '@apollo/client/errors';
import { activateOnce } from './activateOnce';

const ticket = (id: string, minute = 0) => ({ id, validFrom: `2027-01-01T10:0${minute}:00Z` });
const nothingKnown: string[] = [];
const lost = new ApolloError({ networkError: new Error('timeout') });
const refused = new ApolloError({
  graphQLErrors: [{ message: 'No', extensions: { status: 400 } }],
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The outcome, after all pauses. */
const settle = async (promise: Promise<string>) => {
  const outcome = promise.catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(20_000);
  return outcome;
};

test('an answer that names the ticket needs no second look', async () => {
  const list = jest.fn();
  expect(await settle(activateOnce('a', nothingKnown, { list, send: async () => 'active' }))).toBe('active');
  expect(list).not.toHaveBeenCalled();
});

test.each([
  ['is lost', () => Promise.reject(lost)],
  ['says nothing', async () => undefined],
])('after an answer that %s the lists tell, even when they lag behind', async (fate, send) => {
  const list = jest
    .fn()
    .mockResolvedValueOnce([])
    .mockRejectedValueOnce(lost)
    .mockResolvedValue([ticket(`after ${fate}`)]);
  expect(await settle(activateOnce('b', nothingKnown, { list, send }))).toBe(`after ${fate}`);
});

test('a ticket that another activation has brought is no proof of this one', async () => {
  const earlier = { list: jest.fn(), send: async () => 'earlier' };
  expect(await settle(activateOnce('c', ['old'], earlier))).toBe('earlier');
  const send = () => Promise.reject(lost);
  const one = async () => [ticket('old'), ticket('earlier', 1)];
  expect(await settle(activateOnce('c', ['old'], { list: one, send }))).toBe(lost);
  const two = async () => [...(await one()), ticket('this', 2)];
  expect(await settle(activateOnce('d', ['old'], { list: two, send }))).toBe('this');
});

test('a refusal is certain', async () => {
  const list = jest.fn();
  const send = () => Promise.reject(refused);
  expect(await settle(activateOnce('e', nothingKnown, { list, send }))).toBe(refused);
  expect(list).not.toHaveBeenCalled();
});

test('pressed again after an unknown outcome, it looks before it takes a second ride', async () => {
  const send = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue('second');
  expect(await settle(activateOnce('f', nothingKnown, { list: async () => [], send }))).toBe(lost);

  const offline = () => Promise.reject(lost);
  expect(await settle(activateOnce('f', nothingKnown, { list: offline, send }))).toBe(lost);
  const arrived = async () => [ticket('first')];
  expect(await settle(activateOnce('f', nothingKnown, { list: arrived, send }))).toBe('first');
  expect(send).toHaveBeenCalledTimes(1);

  expect(await settle(activateOnce('f', nothingKnown, { list: arrived, send }))).toBe('second');
});

test('who sees the ticket of an earlier press wants a further ride', async () => {
  const send = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue('for a friend');
  expect(await settle(activateOnce('g', nothingKnown, { list: async () => [], send }))).toBe(lost);
  const list = async () => [ticket('mine')];
  expect(await settle(activateOnce('g', ['mine'], { list, send }, ['mine']))).toBe('for a friend');
});
