import { setStringAsync } from 'expo-clipboard';

/** Answers whether the text now lies on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
