export type System = 'android' | 'ios';

export interface Request {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** For web pages, which can redirect to the app. */
  keepsRedirects?: boolean;
}

export interface Answer {
  status: number;
  url: string;
  headers: Record<string, string>;
}

export interface RequestListener {
  onAnswer?: (answer: Answer) => void;
  /** A part of the body, as bytes and as text. */
  onData?: (data: Uint8Array, text: string) => void;
  /** With a message if the request failed. */
  onEnd?: (error?: string) => void;
}

/** What the computer provides to the simulated phone, which runs in a script engine of its own. */
export interface Machine {
  system: System;
  /** The address of the local network. */
  network: string;
  /** The milliseconds by which the phone's clock is ahead of the computer's. */
  ahead: number;
  /** What earlier starts of the app stored, as JSON. */
  stored: string;
  /** The link that has started the app, if it wasn't its icon. */
  link?: string;
  /** Runs the function after a delay in milliseconds. */
  wait: (delay: number, work: () => void) => void;
  /** Sends a request and returns a function that cancels it. */
  send: (request: Request, listener: RequestListener) => () => void;
  random: (length: number) => Uint8Array;
  randomUUID: () => string;
  sha256: (data: Uint8Array) => Uint8Array;
  log: (text: string, level: string) => void;
  /** Reports something that would be a fault on every phone. */
  fail: (fault: string) => void;
}

declare global {
  // oxlint-disable-next-line no-var -- only `var` declares a global variable
  var machine: Machine;
}

export const { machine } = globalThis;

/** Selects what only exists on one of the systems. The other has `null` in its place. */
export const onAndroid = <Value>(value: Value) => (machine.system === 'android' ? value : null);
export const onIPhone = <Value>(value: Value) => (machine.system === 'ios' ? value : null);
