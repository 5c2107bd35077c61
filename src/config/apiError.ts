import { reasonPhrases } from './api/reasonPhrases';

interface Failure {
  type: string;
  status: number;
  code: string;
  message: string;
}

export class ApiInterceptorError extends Error {
  override readonly name = 'ApiInterceptorError';
  readonly type: string;
  readonly status: number;
  readonly code: string;

  constructor({ type, status, code, message }: Failure) {
    super(message);
    this.type = type;
    this.status = status;
    this.code = code;
  }
}

/** The status of a request that got no answer. */
const NO_ANSWER = 418;

/** Converts every error of the operator's API. */
export const defaultErrorInterceptor = (error: {
  message?: string;
  response?: { status?: number };
}): never => {
  const status = error.response?.status ?? NO_ANSWER;
  const message = error.message || 'unknown';
  if (message.toLowerCase() === 'network error') console.warn('request failed due to network error');
  throw new ApiInterceptorError({ type: 'error', status, code: reasonPhrases[status] ?? 'Unknown', message });
};
