import { request } from '@/utils/http';
import type { Feedback, FeedbackService } from './types/feedback';

export type { Feedback };

const TIMEOUT = 20_000;

/** The service's envelope format: one line per part. */
const post = (address: string, [head, items]: readonly [unknown, readonly (readonly unknown[])[]]) =>
  request(address, {
    method: 'POST',
    timeout: TIMEOUT,
    body: [head, ...items.flat()].map(part => JSON.stringify(part)).join('\n'),
  });

/**
 * Resolves when the service has received the message, else rejects. Works without consent for crash reports, so it
 * doesn't use the crash reporter.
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
