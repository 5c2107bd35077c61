import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { GalleryPage, isGalleryAddress } from './src/app/GalleryPage';

registerRootComponent(isGalleryAddress() ? GalleryPage : App);
