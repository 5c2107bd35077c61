import { expoModule } from './expo';
import { machine, type Answer, type Request, type RequestListener } from './machine';

let isOnline = true;
/** The cancelling functions of running requests, which the connection's end cuts. */
const running = new Set<(error: string) => void>();
const OFFLINE = 'The Internet connection appears to be offline.';

const connection = () => ({
  type: isOnline ? 'WIFI' : 'NONE',
  isConnected: isOnline,
  isInternetReachable: isOnline,
});
const network = expoModule({ getNetworkStateAsync: async () => connection() });

export const setOnline = (isNowOnline: boolean) => {
  isOnline = isNowOnline;
  if (!isOnline) running.forEach(cut => cut(OFFLINE));
  network.emit('onNetworkStateChanged', connection());
};

/** The number of requests that have no answer yet. */
export const countRequests = () => running.size;

export const send = (request: Request, { onAnswer, onData, onEnd }: RequestListener) => {
  let cancel = () => {};
  const end = (error?: string) => {
    if (!running.delete(end)) return;
    cancel();
    onEnd?.(error);
  };
  running.add(end);
  if (isOnline) cancel = machine.send(request, { onAnswer, onData, onEnd: end });
  else machine.wait(0, () => end(OFFLINE));
  return () => end('cancelled');
};

/** The whole answer. Rejects without one. */
export const load = (request: Request) =>
  new Promise<Answer & { body: string; bytes: Uint8Array }>((resolve, reject) => {
    let answer: Answer;
    let body = '';
    const parts: number[] = [];
    send(request, {
      onAnswer: given => (answer = given),
      onData: (data, text) => {
        body += text;
        for (const byte of data) parts.push(byte);
      },
      onEnd: error =>
        error ? reject(new Error(error)) : resolve({ ...answer, body, bytes: Uint8Array.from(parts) }),
    });
  });

export const connectionModules = { ExpoNetwork: network };
