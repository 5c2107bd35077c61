import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { getFileUri } from './files';
import type { Shareable, ShareAnswer } from './types/share';

export type { Shareable, ShareAnswer };

/** Opens the system's share sheet. On Android the answer is always "shared". */
export const share = async ({ message, title }: Shareable): Promise<ShareAnswer> => {
  const { action } = await Share.share({ message, title }, { dialogTitle: title, subject: title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};

/** Shares a file that the app has saved. */
export const shareFile = async (path: string, { mimeType, title }: { mimeType: string; title?: string }) =>
  shareAsync(await getFileUri(path), { mimeType, dialogTitle: title });
