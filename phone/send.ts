import type { Machine } from './native/machine';

/**
 * Sends the simulated phone's requests until the signal ends them. Only the local network answers; the rest of the
 * internet is out of reach.
 */
export const createSend =
  (network: string, end: AbortSignal): Machine['send'] =>
  ({ url, keepsRedirects, ...request }, { onAnswer, onData, onEnd }) => {
    const own = new AbortController();
    const signal = AbortSignal.any([own.signal, end]);
    const work = async () => {
      if (new URL(url).origin !== network) throw new Error(`${url} is out of reach`);
      const answer = await fetch(url, { ...request, redirect: keepsRedirects ? 'manual' : 'follow', signal });
      const headers = Object.fromEntries(answer.headers);
      onAnswer?.({ status: answer.status, url: answer.url, headers });
      const decoder = new TextDecoder();
      for await (const part of answer.body ?? []) onData?.(part, decoder.decode(part, { stream: true }));
    };
    work().then(
      () => onEnd?.(),
      error => signal.aborted || onEnd?.(String(error.cause ?? error.message)),
    );
    return () => own.abort();
  };
