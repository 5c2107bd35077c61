import { HttpError } from '@/utils/http';
import type { TextKey } from '@/utils/translate';
import { errorTexts } from './parts/errorTexts';

/** An error code, or an object with one. `publicCode` is the server's code, to quote to customer service. */
export type UserFacingError = string | { code?: string; publicCode?: string };

const codeOf = (error: UserFacingError) => (typeof error === 'string' ? error : (error.code ?? 'unknown'));

export const getErrorMessage = (error?: UserFacingError | null): TextKey | undefined =>
  error ? (errorTexts[codeOf(error)] ?? 'error_description_unknown') : undefined;

/** Why a request outside the backend has failed. */
export const getRequestFault = (error: unknown): TextKey =>
  error instanceof HttpError && error.response
    ? 'error_description_server_down'
    : 'error_description_no_internet';
