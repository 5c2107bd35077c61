import { AppRegistry } from 'react-native';
import { App } from './src/app/App';
import { GalleryPage, isGalleryAddress } from './src/app/GalleryPage';

AppRegistry.registerComponent('main', () => (isGalleryAddress() ? GalleryPage : App));
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });

/** Keeps the app for a start without a connection. Browsers offer that at safe addresses only. */
const keepApp = () => navigator.serviceWorker?.register('/sw.js').catch(() => undefined);

// The first screen goes ahead.
if (!__DEV__) setTimeout(keepApp, 3000);
