import { request } from './http';
import { localOrigin } from './localOrigin';
import { untilIdle } from './untilIdle';

const last = new Map<string, Promise<unknown>>();

/**
 * The clients of the outside services speak to the local network, which keeps what it was told. Without one
 * they stay silent. What a service is told arrives in the order in which it was said, and never holds up the screen.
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
