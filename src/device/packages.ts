import { openApplication } from 'expo-intent-launcher';

/** Starts another app of an Android phone; false where it is not installed. */
export const openPackage = (id: string): boolean => {
  try {
    openApplication(id);
    return true;
  } catch {
    return false;
  }
};
