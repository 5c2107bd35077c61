import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/app/App';

// The native projects that Expo writes ask for "main"; "ravelo" is the app's own name.
registerRootComponent(App);
AppRegistry.registerComponent('ravelo', () => App);
