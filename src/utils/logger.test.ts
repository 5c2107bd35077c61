import { formLine } from './log/line';
import { createLogger } from './logger';
import { untilIdle } from './untilIdle';

const line = (...values: unknown[]) =>
  formLine(new Date('2027-01-01T08:00:00Z'), 'info', 'store', values, false);

test('writes texts as they are and everything else as JSON', () => {
  const circle: Record<string, unknown> = { name: 'a' };
  circle.self = circle;
  expect(line('Saved', 3, undefined, [true], circle)).toBe(
    '[2027-01-01T08:00:00.000Z]info store | Saved 3  [true] {"name":"a","self":"[Circular]"}',
  );
  expect(line()).toBe('[2027-01-01T08:00:00.000Z]info store | ');
});

test('writes what an error says, but not the request that it carries', () => {
  const error = Object.assign(new Error('refused'), {
    status: 403,
    request: { headers: { Authorization: 'secret' } },
  });
  const written = line({ error });
  expect(written).toContain('"name":"Error","message":"refused"');
  expect(written).toContain('"status":403');
  expect(written).not.toContain('secret');
});

test('a value that cannot be written never reaches the caller as an error', async () => {
  const console = jest.spyOn(globalThis.console, 'error').mockImplementation();
  createLogger('x').info(10n);
  expect(console).not.toHaveBeenCalled();
  await untilIdle();
  await untilIdle();
  expect(console).toHaveBeenCalledWith(expect.any(TypeError));
});
