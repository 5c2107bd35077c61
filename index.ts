import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/app/App';
import { GalleryPage, isGalleryAddress } from './src/app/GalleryPage';

const Root = isGalleryAddress() ? GalleryPage : App;

// The native projects that Expo writes ask for "main"; "ravelo" is the app's own name.
registerRootComponent(Root);
AppRegistry.registerComponent('ravelo', () => Root);
