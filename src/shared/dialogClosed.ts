import { wait } from '@/utils/wait';

/** After so many milliseconds a dialog that was closed is gone, and another one may open. */
export const DIALOG_CLOSE_MS = 500;

/** What opened before that would lie below the dialog. */
export const dialogClosed = () => wait(DIALOG_CLOSE_MS);
