import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { NextStopPassages, StopPassage } from '@/backend/graphqlOperations';
import { createPassagesPoll } from './passages/poll';
import { StopPassagesContext, useCardPassages, useStopPassages } from './StopPassages';

let mockAppState = 'active';
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockAppState }));
jest.mock('@/device/network', () => ({
  NetworkCheck: { getCurrentState: async () => true, addListener: () => () => {} },
}));

const passages = [{ rideId: 'next' }] as StopPassage[];

const startPoll = () => {
  const answers: ((answer?: NextStopPassages[]) => void)[] = [];
  const fetchPassages = jest.fn(
    (stopIds: string[]) =>
      new Promise<NextStopPassages[]>((resolve, reject) =>
        answers.push(answer =>
          answer ? resolve(answer) : reject(new Error(`No answer for ${stopIds.join()}`)),
        ),
      ),
  );
  const poll = createPassagesPoll({ fetchPassages, getInterval: () => 45_000 });
  const answer = async (index: number, stops?: string[]) => {
    answers[index]?.(stops?.map(stopId => ({ stopId, passages })));
    await jest.advanceTimersByTimeAsync(0);
  };
  return { ...poll, fetchPassages, answer };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('asks once for all cards, when no more are coming, and again after the interval', async () => {
  const { registerPassagesListener, fetchPassages, answer } = startPoll();
  const heard: string[] = [];
  for (const [card, stopId] of ['1', '2', '1'].entries()) {
    registerPassagesListener(stopId, () => heard.push(`${card}`));
    jest.advanceTimersByTime(100);
  }
  expect(fetchPassages).not.toHaveBeenCalled();
  jest.advanceTimersByTime(150);
  expect(fetchPassages.mock.calls).toEqual([[['1', '2']]]);

  await answer(0, ['1']);
  expect(heard).toEqual(['0', '2']);
  jest.advanceTimersByTime(44_999);
  expect(fetchPassages).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  expect(fetchPassages).toHaveBeenCalledTimes(2);

  // After a failure the polling continues.
  await answer(1);
  jest.advanceTimersByTime(45_000);
  expect(fetchPassages).toHaveBeenCalledTimes(3);
});

test('an answer that was overtaken is dropped and goes on with nothing', async () => {
  const { registerPassagesListener, fetchPassages, answer } = startPoll();
  const hear = jest.fn();
  registerPassagesListener('1', hear);
  jest.advanceTimersByTime(250);
  registerPassagesListener('1', () => {});
  jest.advanceTimersByTime(250);
  expect(fetchPassages).toHaveBeenCalledTimes(2);
  await answer(0, ['1']);
  expect(hear).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
  await answer(1, ['1']);
  expect(hear).toHaveBeenCalledWith(passages);
});

test('nothing is asked or delivered once the last card has gone', async () => {
  const { registerPassagesListener, fetchPassages, answer } = startPoll();
  const hear = jest.fn();
  const leave = registerPassagesListener('1', hear);
  jest.advanceTimersByTime(250);
  leave();
  await answer(0, ['1']);
  await jest.advanceTimersByTimeAsync(100_000);
  expect(hear).not.toHaveBeenCalled();
  expect(fetchPassages).toHaveBeenCalledTimes(1);
});

test('a refresh by hand empties the cards and asks at once', () => {
  const { registerPassagesListener, forceRefresh, fetchPassages } = startPoll();
  const hear = jest.fn();
  registerPassagesListener('1', hear);
  forceRefresh();
  expect(hear).toHaveBeenCalledWith(undefined);
  expect(fetchPassages).toHaveBeenCalledTimes(1);
});

test('a card shows its departures for thirty seconds, and never those of another stop', async () => {
  const { answer, ...poll } = startPoll();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StopPassagesContext value={poll}>{children}</StopPassagesContext>
  );
  const { result, rerender } = renderHook(useStopPassages, { wrapper, initialProps: { stopId: '1' } });
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await wait(250);
  expect(result.current).toBeUndefined();
  await act(() => answer(0, ['1']));
  expect(result.current).toBe(passages);

  rerender({ stopId: '2' });
  expect(result.current).toBeUndefined();
  rerender({ stopId: '1' });
  expect(result.current).toBe(passages);

  await wait(29_000);
  expect(result.current).toBe(passages);
  await wait(1000);
  expect(result.current).toBeUndefined();

  await wait(15_000);
  await act(() => answer(1, ['1']));
  expect(result.current).toBe(passages);
  mockAppState = 'background';
  rerender({ stopId: '1' });
  // Asleep, the phone counts no time.
  jest.setSystemTime(Date.now() + 240_000);
  mockAppState = 'active';
  rerender({ stopId: '1' });
  expect(result.current).toBeUndefined();
});

test('a stop begins with the departures of its card, unless they are old or for another stop', async () => {
  const { answer, ...poll } = startPoll();
  const begin = async (stopId: string) => {
    const { result } = renderHook(useCardPassages, {
      initialProps: stopId,
      wrapper: ({ children }) => <StopPassagesContext value={poll}>{children}</StopPassagesContext>,
    });
    await act(() => jest.advanceTimersByTimeAsync(0));
    return result;
  };
  const leave = poll.registerPassagesListener('1', () => {});
  jest.advanceTimersByTime(250);
  await answer(0, ['1']);
  leave();

  const board = await begin('1');
  expect(board.current).toBe(passages);
  expect((await begin('2')).current).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(board.current).toBeUndefined();
  expect((await begin('1')).current).toBeUndefined();
});
