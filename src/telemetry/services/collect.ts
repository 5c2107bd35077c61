import { localOrigin } from '@/config/localNetwork';
import { request } from '@/utils/http';

/**
 * The clients of the outside services speak to the local network, which keeps what it was told. Without one
 * they stay silent.
 */
export const collect = async (name: string, body: object) => {
  const origin = localOrigin();
  if (!origin) return;
  await request(`${origin}/collect/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    timeout: 10_000,
  });
};
