import { request } from './http';
import { localOrigin } from './localOrigin';
import { untilIdle } from './untilIdle';

const last = new Map<string, Promise<unknown>>();

/**
 * Stands in for the analytics, push and survey services: posts to the local network, which records it. Does nothing
 * without a local network. Requests are sent one by one, in order, when the app is idle.
 */
export const postToCollector = async (name: string, body: object) => {
  const origin = localOrigin();
  if (!origin) return;
  const send = async () => {
    await untilIdle();
    await request(`${origin}/collect/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
      timeout: 10_000,
    });
  };
  const sending = (last.get(name) ?? Promise.resolve()).then(send, send);
  last.set(name, sending);
  await sending;
};
