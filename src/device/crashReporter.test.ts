import * as library from '@sentry/react-native';
import { capture, setTag, setUser, start } from './crashReporter';

jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  setTag: jest.fn(),
  setTags: jest.fn(),
  setUser: jest.fn(),
  captureException: jest.fn(() => 'report-1'),
}));

let mayReport = false;
const setup = {
  dsn: 'https://key@crashes.example/1',
  release: '28.14.8',
  dist: 'beta',
  environment: 'beta',
  ignoreErrors: ['Network Error'],
  mayReport: () => mayReport,
};

test('crashes are reported with an address and the consent, and no more of an error than it says', async () => {
  setTag('build', 'beta');
  setUser({ id: 'persistent-1' });
  start(setup);
  mayReport = true;
  start({ ...setup, dsn: '' });
  expect(await capture(new Error('too early'))).toBeUndefined();
  expect(library.init).not.toHaveBeenCalled();

  start(setup);
  start(setup);
  const answer = Object.assign(new TypeError('broken'), { request: 'secret' });
  expect(await capture(answer, { tags: { errorId: 'e' } })).toBe('report-1');
  const [error, context] = jest.mocked(library.captureException).mock.lastCall!;
  expect(error).toMatchObject({ name: 'TypeError', message: 'broken', stack: answer.stack });
  expect(error).not.toHaveProperty('request');
  expect(context).toMatchObject({ tags: { errorId: 'e' } });

  expect(library.init).toHaveBeenCalledTimes(1);
  expect(library.setTags).toHaveBeenCalledWith({ build: 'beta' });
  expect(library.setUser).toHaveBeenCalledWith({ id: 'persistent-1' });
  const { beforeSend, ...options } = jest.mocked(library.init).mock.calls[0]![0];
  expect(options).toMatchObject({ dsn: setup.dsn, ignoreErrors: ['Network Error'], maxBreadcrumbs: 0 });
  const event = { type: undefined };
  expect(beforeSend!(event, {})).toBe(event);
  mayReport = false;
  expect(beforeSend!(event, {})).toBeNull();
});
