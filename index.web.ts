import { AppRegistry } from 'react-native';
import { App } from './src/app/App';
import { GalleryPage, isGalleryAddress } from './src/app/GalleryPage';
import { keepApp } from './src/app/start/keepApp';
import './scripts/lib/loadPart.web';

AppRegistry.registerComponent('main', () => (isGalleryAddress() ? GalleryPage : App));
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });

// The first screen goes ahead.
if (!__DEV__) setTimeout(keepApp, 3000);
