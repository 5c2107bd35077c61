import { createListeners } from '@/utils/createListeners';
const TIMEOUT = 5000;
const ASK_AGAIN_AFTER = 5000;

const { fetch } = window;
const listeners = createListeners();
let isConnected = navigator.onLine;
let isAsking = false;
let nextTry: ReturnType<typeof setTimeout>;

/**
 * `navigator.onLine` is unreliable: it is true in a network without internet access, and false in some browsers that
 * are online. So after a failed request the app's own address is polled until it answers.
 */
const ask = async () => {
  if (isAsking) return;
  isAsking = true;
  clearTimeout(nextTry);
  try {
    // The service worker never answers a HEAD request from its cache.
    await fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(TIMEOUT) });
    isConnected = true;
  } catch {
    isConnected = false;
    nextTry = setTimeout(ask, ASK_AGAIN_AFTER);
  }
  isAsking = false;
  listeners.call();
};

window.addEventListener('online', ask);
window.addEventListener('offline', ask);
if (!isConnected) void ask();

export const reachability = {
  isConnected: () => isConnected,
  onChange: listeners.add,
};

/** Like `fetch`. Checks the connection when the result contradicts the known state. */
export const send: typeof fetch = async (...request) => {
  try {
    const answer = await fetch(...request);
    if (!isConnected) void ask();
    return answer;
  } catch (error) {
    if (isConnected) void ask();
    throw error;
  }
};
