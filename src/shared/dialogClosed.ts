import { wait } from '@/utils/wait';

/** How long a closed dialog takes to disappear. Another one that opens earlier would be covered by it. */
export const DIALOG_CLOSE_MS = 500;

export const dialogClosed = () => wait(DIALOG_CLOSE_MS);
