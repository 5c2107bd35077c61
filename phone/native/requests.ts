import { load, send } from './connection';
import { emit } from './events';
import { expoModule, SharedObject } from './expo';
import { onAndroid, type Request } from './machine';

const cancelling = new Map<number, () => void>();
let lastId = 0;

interface Sending extends Request {
  id: number;
  wantsBytes: boolean;
  /** Whether the app reads the body while it arrives. */
  wantsParts: boolean;
}

const binary = (data: Uint8Array) => Array.from(data, byte => String.fromCharCode(byte)).join('');

const sendForReact = ({ id, wantsBytes, wantsParts, ...request }: Sending) => {
  let body = '';
  const cancel = send(request, {
    onAnswer: ({ status, headers, url }) => emit('didReceiveNetworkResponse', [id, status, headers, url]),
    onData: (data, text) => {
      body += wantsBytes ? binary(data) : text;
      if (wantsParts) emit('didReceiveNetworkIncrementalData', [id, text, body.length, -1]);
    },
    onEnd: error => {
      cancelling.delete(id);
      if (!error && !wantsParts) emit('didReceiveNetworkData', [id, wantsBytes ? btoa(body) : body]);
      emit('didCompleteNetworkResponse', [id, error ?? '', false]);
    },
  });
  cancelling.set(id, cancel);
};

interface IPhoneQuery {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string };
  responseType: string;
  incrementalUpdates: boolean;
}

const sendOnIPhone = (query: IPhoneQuery, tellId: (id: number) => void) => {
  lastId += 1;
  const { data, responseType, incrementalUpdates: wantsParts, ...request } = query;
  tellId(lastId);
  sendForReact({
    ...request,
    id: lastId,
    body: data.string,
    wantsBytes: responseType === 'base64',
    wantsParts,
  });
};

const sendOnAndroid = (
  method: string,
  url: string,
  id: number,
  headers: [string, string][],
  data: { string?: string },
  responseType: string,
  wantsParts: boolean,
) =>
  sendForReact({
    id,
    method,
    url,
    headers: Object.fromEntries(headers),
    body: data.string,
    wantsBytes: responseType === 'base64',
    wantsParts,
  });

/** An answer to `fetch`, which Expo provides. */
class NativeResponse extends SharedObject {
  answer?: Awaited<ReturnType<typeof load>>;
  bodyUsed = false;
  statusText = '';
  redirected = false;
  get status() {
    return this.answer?.status ?? -1;
  }
  get url() {
    return this.answer?.url ?? '';
  }
  get _rawHeaders() {
    return Object.entries(this.answer?.headers ?? {});
  }
  async startStreaming() {
    return this.answer?.bytes;
  }
  cancelStreaming() {}
  async arrayBuffer() {
    return this.answer?.bytes.buffer;
  }
  async text() {
    return this.answer?.body;
  }
}

interface FetchOptions {
  method: string;
  headers: [string, string][];
}

class NativeRequest extends SharedObject {
  constructor(private response: NativeResponse) {
    super();
  }
  cancel = () => {};
  start(url: string, { method, headers }: FetchOptions, body: Uint8Array<ArrayBuffer> | null) {
    return new Promise<NativeResponse>((resolve, reject) => {
      this.cancel = () => reject(new Error('The request was cancelled'));
      load({ url, method, headers: Object.fromEntries(headers), body: body ?? undefined }).then(answer => {
        this.response.answer = answer;
        resolve(this.response);
      }, reject);
    });
  }
}

export const requestModules = {
  Networking: {
    sendRequest: onAndroid(sendOnAndroid) ?? sendOnIPhone,
    abortRequest: (id: number) => cancelling.get(id)?.(),
    clearCookies: (done: (hadCookies: boolean) => void) => done(false),
  },
  ExpoFetchModule: expoModule({ NativeRequest, NativeResponse }),
};
