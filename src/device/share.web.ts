import { copyText } from './clipboard';
import { getFileUri } from './files';
import type { Shareable, ShareAnswer } from './types/share';
import { recordAction } from './simulated/phone';

export type { Shareable, ShareAnswer };

/** Browsers without a share sheet get the text on the clipboard, ready to be pasted anywhere. */
export const share = async ({ message, title }: Shareable): Promise<ShareAnswer> => {
  recordAction('shared', message);
  if (!navigator.share) return (await copyText(message)) ? 'shared' : 'dismissed';
  try {
    await navigator.share({ title, text: message });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};

/** A browser saves the file where the traveller keeps downloads. */
export const shareFile = async (
  path: string,
  _options: { mimeType: string; title?: string },
): Promise<void> => {
  recordAction('shared', path);
  const link = document.createElement('a');
  link.href = await getFileUri(path);
  link.download = path.slice(path.lastIndexOf('/') + 1);
  link.click();
};
