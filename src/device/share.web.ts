import { t } from '@/utils/translate';
import { showAlert } from './alert';
import { copyText } from './clipboard';
import { getFileUri } from './files';
import type { Shareable, ShareAnswer } from './types/share';
import { recordAction } from './simulated/phone';

export type { Shareable, ShareAnswer };

/** For browsers without a share sheet: shows the text, already copied if the browser allows it. */
const showCopied = async (message: string): Promise<ShareAnswer> => {
  const isCopied = await copyText(message);
  await new Promise<void>(resolve => {
    const close = { text: t('ok'), onPress: () => resolve() };
    showAlert(t(isCopied ? 'share_copied_title' : 'share_to_copy_title'), message, [close], {
      cancelable: true,
      onDismiss: resolve,
    });
  });
  return 'shared';
};

export const share = async ({ message, title }: Shareable): Promise<ShareAnswer> => {
  recordAction('shared', message);
  if (!navigator.share) return showCopied(message);
  try {
    await navigator.share({ title, text: message });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    // Some browsers open their sheet only right after a press, and the text may have come later.
    return showCopied(message);
  }
};

/** Downloads the file. */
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
