import { recordAction } from './simulated/phone';

/** For pages without https, which have no `navigator.clipboard`. */
const copyBySelection = (text: string) => {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
};

export const copyText = async (text: string): Promise<boolean> => {
  recordAction('copied', text);
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyBySelection(text);
  }
};
