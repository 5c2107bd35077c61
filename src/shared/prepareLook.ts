import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Called once at start, before the first text is drawn. */
export const prepareLook = () => loadAsync(fontFiles);
