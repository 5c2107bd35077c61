import app from '../../app.json';
import packageManifest from '../../package.json';
import { appVersion } from './appVersion';

test('the three places that name the version agree', () => {
  expect([packageManifest.version, app.expo.version]).toEqual([appVersion, appVersion]);
});
