import { retry, retrySyncFn } from './retry';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tries again after a pause until it works', async () => {
  const operation = jest.fn().mockRejectedValueOnce(1).mockRejectedValueOnce(2).mockResolvedValue('done');
  const result = retry(operation);
  await jest.advanceTimersByTimeAsync(1999);
  expect(operation).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(1);
  await expect(result).resolves.toBe('done');
});

test('gives up one pause after the last attempt, with a plain text', async () => {
  const operation = jest.fn().mockRejectedValue(new Error());
  const failure = jest.fn();
  retry(operation, 1000, 1).catch(failure);
  await jest.advanceTimersByTimeAsync(1999);
  expect(failure).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failure).toHaveBeenCalledWith('maximum retries exceeded');
  expect(operation).toHaveBeenCalledTimes(2);
});

test.each([0, 2])('an operation that throws is called %i times', async attempts => {
  jest.spyOn(console, 'error').mockImplementation();
  const operation = jest.fn(() => {
    throw new Error('no');
  });
  const failure = jest.fn();
  retrySyncFn(operation, attempts, 1000, 'Sheet').catch(failure);
  await jest.advanceTimersByTimeAsync(2000);
  expect(operation).toHaveBeenCalledTimes(attempts);
  expect(failure).toHaveBeenCalledWith(new Error(`Sheet: Failed after ${attempts} attempts`));
});
