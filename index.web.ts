import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { App } from './src/app/App';
import { isDeveloperBuild } from './src/config/buildConfig';
import { installServiceWorker } from './src/app/start/installServiceWorker';
import './scripts/lib/loadPart.web';

/** Only for developers; not available in builds for travellers. */
const isGallery = isDeveloperBuild && window.location.pathname === '/gallery';

const run = (Page: ComponentType) => {
  AppRegistry.registerComponent('main', () => Page);
  AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
};

if (isGallery) void import('./src/app/GalleryPage').then(({ GalleryPage }) => run(GalleryPage));
else run(App);

// After the first screen has loaded.
if (!__DEV__) setTimeout(installServiceWorker, 3000);
