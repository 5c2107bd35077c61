import { createNotice } from './createNotice';

export interface Banner {
  heading?: string;
  text?: string;
  onPress?: () => void;
  onLongPress?: () => void;
}

export const banner = createNotice<Banner>();
export const snackbar = createNotice<string>();
