interface Answer {
  status: number;
  headers: Headers;
  text: string;
}

/** A request that failed, with a status or without any answer. Contains nothing of the request itself. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    message: string,
    readonly response?: { status: number },
  ) {
    super(message);
  }
}

interface RequestOptions extends RequestInit {
  timeout: number;
  /** Returns answers with an error status instead of throwing, for callers that read the reason. */
  answersRefusals?: boolean;
}

/** Sends a request and reads the whole answer; the timeout covers both. */
export const request = async (
  address: string,
  { timeout, answersRefusals = false, ...init }: RequestOptions,
): Promise<Answer> => {
  const controller = new AbortController();
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    controller.abort();
  }, timeout);
  try {
    const response = await fetch(address, { ...init, signal: controller.signal });
    const { status, headers } = response;
    if (!response.ok && !answersRefusals)
      throw new HttpError(`Request failed with status code ${status}`, { status });
    return { status, headers, text: await response.text() };
  } catch (error) {
    if (error instanceof HttpError) throw error;
    throw new HttpError(isLate ? `timeout of ${timeout}ms exceeded` : 'Network Error');
  } finally {
    clearTimeout(timer);
  }
};
