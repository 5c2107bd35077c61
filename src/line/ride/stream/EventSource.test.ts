import { EventSource, type VehicleEvent } from './EventSource';

/** A simulated request, controlled by the test. */
class Request {
  static all: Request[] = [];
  static LOADING = 3;
  static DONE = 4;
  readyState = 0;
  status = 0;
  responseText = '';
  isAborted = false;
  private listeners: Record<string, () => void> = {};
  constructor() {
    Request.all.push(this);
  }
  url = '';
  open(_: string, url: string) {
    this.url = url;
  }
  setRequestHeader() {}
  send() {}
  addEventListener(type: string, listener: () => void) {
    this.listeners[type] = listener;
  }
  abort() {
    this.isAborted = true;
    this.answer(0, '', Request.DONE);
  }
  answer(status: number, text: string, readyState = Request.LOADING) {
    Object.assign(this, { status, readyState, responseText: this.responseText + text });
    this.listeners.readystatechange?.();
  }
}

const settle = () => jest.advanceTimersByTimeAsync(0);
const report = (lastStopId: string) => `data: ${JSON.stringify({ lastStopId })}\n\n`;

const follow = async () => {
  let connections = 0;
  const stream = new EventSource(async () => `https://stream/vehicle/1?token=${(connections += 1)}`);
  const heard: (string | number | undefined)[] = [];
  const hear = (event: VehicleEvent) => {
    if (event.type === 'data') heard.push(event.data.lastStopId);
    else heard.push(event.status.type === 'error' ? event.status.statusCode : event.status.type);
  };
  const id = stream.addHandler(hear);
  await settle();
  return { stream, heard, id, hear };
};

beforeEach(() => {
  jest.useFakeTimers();
  Request.all = [];
  global.XMLHttpRequest = Request as never;
});
afterEach(() => jest.useRealTimers());

test('delivers the last whole message of an answer that grows', async () => {
  const { stream, heard } = await follow();
  const [request] = Request.all;
  request!.answer(200, ': hello\n\n');
  request!.answer(200, report('a') + report('b'));
  request!.answer(200, report('c').slice(0, 20));
  request!.answer(200, report('c').slice(20));
  expect(heard).toEqual(['connecting', 'open', 'b', 'c']);

  const late = jest.fn();
  stream.addHandler(late);
  expect(late.mock.calls).toEqual([[{ type: 'data', data: { lastStopId: 'c' } }]]);
});

test('connects anew after an answer has ended, each time with a new address', async () => {
  await follow();
  Request.all[0]!.answer(200, report('a'), Request.DONE);
  await jest.advanceTimersByTimeAsync(1999);
  expect(Request.all).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(Request.all.map(({ url }) => url.slice(-1))).toEqual(['1', '2']);
});

test('waits longer after each failure, up to a minute', async () => {
  const { heard } = await follow();
  const waits: number[] = [];
  for (let failures = 1; failures <= 8; failures += 1) {
    Request.all.at(-1)!.answer(401, 'no', Request.DONE);
    const before = Date.now();
    await jest.advanceTimersToNextTimerAsync();
    waits.push((Date.now() - before) / 1000);
  }
  expect(waits).toEqual([2, 4, 8, 16, 32, 64, 64, 64]);
  expect(heard.slice(0, 4)).toEqual(['connecting', 401, 'connecting', 401]);
});

test('replaces a connection that has fallen silent without an error', async () => {
  const { heard } = await follow();
  for (const stop of ['a', 'b']) {
    Request.all[0]!.answer(200, report(stop));
    await jest.advanceTimersByTimeAsync(59_000);
  }
  expect(Request.all).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(3000);
  Request.all[1]!.answer(200, report('c'));
  expect(Request.all.map(({ isAborted }) => isAborted)).toEqual([true, false]);
  expect(heard).toEqual(['connecting', 'open', 'a', 'b', 'connecting', 'open', 'c']);
});

test('closes for good with its last listener, even while it connects', async () => {
  const { stream, id, hear, heard } = await follow();
  const other = stream.addHandler(hear);
  expect(stream.removeHandler(id)).toBe(false);
  expect(stream.removeHandler(id)).toBe(false);
  expect(stream.removeHandler(other)).toBe(true);
  expect(Request.all[0]!.isAborted).toBe(true);

  const early = new EventSource(async () => 'https://stream/');
  early.removeHandler(early.addHandler(hear));
  await jest.advanceTimersByTimeAsync(100_000);
  expect(Request.all).toHaveLength(1);
  expect(heard).toEqual(['connecting']);
});

test('without an address there is no stream, and it says so', async () => {
  const stream = new EventSource(() => Promise.reject(new Error('No key')));
  await jest.advanceTimersByTimeAsync(100_000);
  expect(stream.status).toEqual({ type: 'error', message: 'No key' });
  expect(Request.all).toEqual([]);
});
