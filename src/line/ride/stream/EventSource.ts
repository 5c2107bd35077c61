import { Platform } from 'react-native';
import { createLogger } from '@/utils/logger';
import { randomUUID } from '@/utils/uuid';

const logger = createLogger('EventSource');

/** A vehicle's report, as sent by the server. */
export interface VehicleLocationData {
  lt: number;
  ln: number;
  /** Undefined if the vehicle doesn't know its direction. */
  heading?: number;
  tripId: string;
  /** Undefined until the vehicle has left its first stop. */
  lastStopId?: string;
  /** Milliseconds since 1970, or ISO 8601. */
  timestamp?: number | string;
}

export type EventSourceStatus =
  { type: 'connecting' | 'open' | 'closed' } | { type: 'error'; message?: string; statusCode?: number };

export type VehicleEvent =
  { type: 'data'; data: VehicleLocationData } | { type: 'status'; status: EventSourceStatus };

export type VehicleEventHandler = (event: VehicleEvent) => void;

/** In milliseconds. */
const LONGEST_DELAY = 64_000;
/** In milliseconds. The server sends a report every few seconds. */
const LONGEST_SILENCE = 60_000;
const PREFIX = 'data: ';

const headers = {
  Accept: 'text/event-stream',
  'Cache-Control': 'no-cache',
  // Browsers set this header themselves and log an error if a script does.
  ...(Platform.OS !== 'web' && { Connection: 'keep-alive' }),
};

/** The last complete message of a partial response; earlier ones are outdated. */
const lastMessageIn = (body: string) => {
  const start = body.lastIndexOf(`\n${PREFIX}`) + 1;
  if (!body.startsWith(PREFIX, start)) return undefined;
  const end = body.indexOf('\n', start);
  return body.slice(start + PREFIX.length, end < 0 ? undefined : end);
};

const withoutToken = (url: string) => url.replace(/\?token=.*/, '');

/**
 * Server-sent events, read from a plain request. The browser's own `EventSource` can neither use a new token for each
 * connection nor increase the delay between failed attempts.
 */
export class EventSource {
  status: EventSourceStatus = { type: 'connecting' };
  private lastData?: VehicleLocationData;
  private handlers = new Map<string, VehicleEventHandler>();
  private request?: XMLHttpRequest;
  private address = '';
  private reconnectionAttempt = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private createUrl: () => Promise<string>) {
    void this.open();
  }

  /** A new handler gets the latest message at once, but the status only when it changes. */
  addHandler(handler: VehicleEventHandler) {
    const id = randomUUID();
    this.handlers.set(id, handler);
    if (this.lastData) handler({ type: 'data', data: this.lastData });
    return id;
  }

  /** Returns true if this was the last handler; the stream is then closed. */
  removeHandler(id: string) {
    if (!this.handlers.delete(id) || this.handlers.size) return false;
    this.close();
    return true;
  }

  private async open() {
    try {
      const url = await this.createUrl();
      if (this.status.type === 'closed') return;
      this.address = withoutToken(url);
      logger.debug('Opening connection to', this.address);
      this.changeStatus({ type: 'connecting' });
      this.request = this.send(url);
    } catch (error) {
      logger.info('The stream could not be opened', error);
      this.changeStatus({ type: 'error', message: error instanceof Error ? error.message : String(error) });
    }
  }

  private send(url: string) {
    const request = new XMLHttpRequest();
    request.open('GET', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.addEventListener('readystatechange', () => this.hear(request));
    request.addEventListener('error', () =>
      this.changeStatus({ type: 'error', message: request.responseText, statusCode: request.status }),
    );
    request.send();
    this.awaitReport(request);
    return request;
  }

  /** After a dead spot a connection may stay silent for ever, without an error. Once aborted, it is replaced. */
  private awaitReport(request: XMLHttpRequest) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => request.abort(), LONGEST_SILENCE);
  }

  private hear(request: XMLHttpRequest) {
    const { readyState, status, responseText } = request;
    if (readyState < XMLHttpRequest.LOADING || this.status.type === 'closed') return;
    if (status >= 200 && status < 400) {
      if (this.status.type === 'connecting') {
        this.reconnectionAttempt = 0;
        this.changeStatus({ type: 'open' });
      }
      this.read(responseText);
    } else if (status) {
      this.changeStatus({ type: 'error', message: responseText, statusCode: status });
    }
    if (readyState === XMLHttpRequest.DONE) this.queueReconnection();
    else this.awaitReport(request);
  }

  private read(body: string) {
    const message = lastMessageIn(body);
    if (message === undefined) return;
    try {
      this.lastData = JSON.parse(message) as VehicleLocationData;
    } catch (error) {
      logger.debug('Failed to parse vehicle location data', error, body);
      return;
    }
    this.tell({ type: 'data', data: this.lastData });
  }

  private queueReconnection() {
    // A handler may have closed the stream.
    if (this.status.type === 'closed') return;
    this.reconnectionAttempt += 1;
    // Never gives up, so that the vehicle comes back to the map however long the connection was weak.
    const delay = Math.min(2 ** this.reconnectionAttempt * 1000, LONGEST_DELAY);
    logger.debug('Queueing reconnection attempt for', this.address, delay);
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.open(), delay);
  }

  private close() {
    logger.debug('Shutting down EventSource for', this.address);
    this.changeStatus({ type: 'closed' });
    clearTimeout(this.timer);
    this.request?.abort();
  }

  private changeStatus(status: EventSourceStatus) {
    if (this.status.type === 'closed') return;
    this.status = status;
    this.tell({ type: 'status', status });
  }

  private tell(event: VehicleEvent) {
    for (const handler of this.handlers.values()) handler(event);
  }
}
