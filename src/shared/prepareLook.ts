import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Called once, before the first render. */
export const prepareLook = () => loadAsync(fontFiles);
