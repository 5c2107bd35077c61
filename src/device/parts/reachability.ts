import { createListeners } from '@/utils/createListeners';
const TIMEOUT = 5000;
const ASK_AGAIN_AFTER = 5000;

const { fetch } = window;
const listeners = createListeners();
let isConnected = navigator.onLine;
let isAsking = false;
let nextTry: ReturnType<typeof setTimeout>;

/**
 * Browsers call themselves online in a network without a way out, and some without any network. So the app's own
 * address is asked once a request has failed, and from then on until it answers.
 */
const ask = async () => {
  if (isAsking) return;
  isAsking = true;
  clearTimeout(nextTry);
  try {
    // The service worker answers no such request from what it keeps.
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

/** Sends a request, and has a second look at the connection when its outcome speaks against what is known. */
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
