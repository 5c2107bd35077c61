import { openApplication } from 'expo-intent-launcher';

/** Starts another Android app; false if it isn't installed. */
export const openPackage = (id: string): boolean => {
  try {
    openApplication(id);
    return true;
  } catch {
    return false;
  }
};
