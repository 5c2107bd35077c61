import { capture, start } from './crashReporter';

const mockPost = jest.fn<Promise<void>, [string, object]>(async () => undefined);
jest.mock('@/utils/postToCollector', () => ({
  postToCollector: (...given: [string, object]) => mockPost(...given),
}));

test('reports with the consent, what is not ignored, and no more of an error than it says', async () => {
  let mayReport = false;
  start({
    dsn: 'local',
    release: '1',
    dist: 'beta',
    environment: 'beta',
    ignoreErrors: ['Network Error', /timeout of \d+ms exceeded/, 'AuthenticatedOperationError'],
    mayReport: () => mayReport,
  });
  const named = (name: string, message: string) => Object.assign(new Error(message), { name });
  const error = Object.assign(named('Error', 'broken'), { request: 'secret' });
  await capture(error);
  mayReport = true;
  await capture(named('Error', 'Request: timeout of 5000ms exceeded'));
  await capture(named('AuthenticatedOperationError', 'Not signed in'));
  expect(mockPost).not.toHaveBeenCalled();

  await capture(named('Error', 'timeout of ms exceeded'));
  await capture(error, { tags: { errorId: 'e' } });
  expect(mockPost).toHaveBeenCalledTimes(2);
  const [name, report] = mockPost.mock.lastCall!;
  expect(name).toBe('crashes');
  expect(report).toMatchObject({ release: '1', error: { message: 'broken' }, tags: { errorId: 'e' } });
  expect(JSON.stringify(report)).not.toContain('secret');
});
