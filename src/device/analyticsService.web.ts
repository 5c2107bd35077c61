import { postToCollector } from '@/utils/postToCollector';

const tell = (call: string, data: object) => postToCollector('firebase', { call, ...data });

/** The local network collects nothing by itself. */
export const start = async () => {};
export const stop = async () => {};

export const logEvent = (name: string, parameters: Record<string, unknown>) =>
  tell('logEvent', { name, parameters });

export const setUserId = (userId?: string) => tell('setUserId', { userId: userId ?? null });
