import { request } from '@/utils/http';
import type { Feedback, FeedbackService } from './types/feedback';

export type { Feedback };

const TIMEOUT = 20_000;

/** The service's own format: a line for each part. */
const post = (address: string, [head, items]: readonly [unknown, readonly (readonly unknown[])[]]) =>
  request(address, {
    method: 'POST',
    timeout: TIMEOUT,
    body: [head, ...items.flat()].map(part => JSON.stringify(part)).join('\n'),
  });

/**
 * Ends once the service has the message, and fails when it doesn't get it. Travellers may write without letting the app
 * report its crashes, so the crash reporter is neither asked nor started.
 */
export const sendFeedback = async (
  service: FeedbackService,
  { kind, message, from, attributes }: Feedback,
): Promise<void> => {
  const { captureFeedback, ReactNativeClient, Scope } = await import('@sentry/react-native');
  await new Promise<unknown>((resolve, reject) => {
    const scope = new Scope();
    scope.setClient(
      new ReactNativeClient({
        ...service,
        enableNative: false,
        integrations: [],
        stackParser: () => [],
        transport: ({ url }) => ({
          send: async envelope => {
            await post(url, envelope).then(resolve, reject);
            return {};
          },
          flush: async () => true,
        }),
      }),
    );
    scope.setTag('kind', kind);
    scope.setContext('attributes', attributes);
    captureFeedback({ message, ...from }, undefined, scope);
  });
};
