import { sendFeedback } from './feedback';

// Only the library's core, in its CommonJS form: compiling the rest would take longer than all other tests.
jest.mock('@sentry/react-native', () => {
  const core = jest.requireActual('../../node_modules/@sentry/core/build/cjs/index.js');
  return { ...core, ReactNativeClient: class extends core.Client {} };
});

const service = { dsn: 'https://key@crashes.example/7', release: '28.14.8', environment: 'prod' };
const feedback = {
  kind: 'bug' as const,
  message: 'The map is white',
  from: { email: 'noor@ravelo.example', name: 'Noor' },
  attributes: { 'Device class': 'high' },
};

test('a message reaches the service with what it comes from, and the traveller hears when it does not', async () => {
  const fetching = jest.spyOn(global, 'fetch').mockResolvedValue(new Response('{}'));
  await sendFeedback(service, feedback);
  const [address, sent] = fetching.mock.lastCall!;
  expect(String(address)).toMatch(/^https:\/\/crashes\.example\/api\/7\/envelope\/\?.*sentry_key=key/);
  const [, item, event] = String(sent!.body)
    .split('\n')
    .map(line => JSON.parse(line));
  expect(item).toEqual({ type: 'feedback' });
  expect(event).toMatchObject({
    release: '28.14.8',
    environment: 'prod',
    tags: { kind: 'bug' },
    contexts: {
      feedback: { message: 'The map is white', contact_email: 'noor@ravelo.example', name: 'Noor' },
      attributes: { 'Device class': 'high' },
    },
  });

  fetching.mockResolvedValue(new Response('', { status: 503 }));
  await expect(sendFeedback(service, feedback)).rejects.toMatchObject({ response: { status: 503 } });
});
