/* eslint-disable typescript/consistent-type-imports -- whole modules are compared, not names from them */
import { readdirSync } from 'node:fs';

interface Sides {
  alert: [typeof import('./alert'), typeof import('./alert.web')];
  analyticsService: [typeof import('./analyticsService'), typeof import('./analyticsService.web')];
  appState: [typeof import('./appState'), typeof import('./appState.web')];
  backButton: [typeof import('./backButton'), typeof import('./backButton.web')];
  bluetooth: [typeof import('./bluetooth'), typeof import('./bluetooth.web')];
  brightness: [typeof import('./brightness'), typeof import('./brightness.web')];
  browser: [typeof import('./browser'), typeof import('./browser.web')];
  cardReader: [typeof import('./cardReader'), typeof import('./cardReader.web')];
  clipboard: [typeof import('./clipboard'), typeof import('./clipboard.web')];
  colourScheme: [typeof import('./colourScheme'), typeof import('./colourScheme.web')];
  crashReporter: [typeof import('./crashReporter'), typeof import('./crashReporter.web')];
  facts: [typeof import('./facts'), typeof import('./facts.web')];
  feedback: [typeof import('./feedback'), typeof import('./feedback.web')];
  files: [typeof import('./files'), typeof import('./files.web')];
  haptics: [typeof import('./haptics'), typeof import('./haptics.web')];
  keepAwake: [typeof import('./keepAwake'), typeof import('./keepAwake.web')];
  keyboard: [typeof import('./keyboard'), typeof import('./keyboard.web')];
  links: [typeof import('./links'), typeof import('./links.web')];
  location: [typeof import('./location'), typeof import('./location.web')];
  motion: [typeof import('./motion'), typeof import('./motion.web')];
  network: [typeof import('./network'), typeof import('./network.web')];
  notifications: [typeof import('./notifications'), typeof import('./notifications.web')];
  otherPages: [typeof import('./otherPages'), typeof import('./otherPages.web')];
  packages: [typeof import('./packages'), typeof import('./packages.web')];
  pageLanguage: [typeof import('./pageLanguage'), typeof import('./pageLanguage.web')];
  payments: [typeof import('./payments'), typeof import('./payments.web')];
  permissions: [typeof import('./permissions'), typeof import('./permissions.web')];
  pictureInPicture: [typeof import('./pictureInPicture'), typeof import('./pictureInPicture.web')];
  pushService: [typeof import('./pushService'), typeof import('./pushService.web')];
  review: [typeof import('./review'), typeof import('./review.web')];
  screenReader: [typeof import('./screenReader'), typeof import('./screenReader.web')];
  scriptErrors: [typeof import('./scriptErrors'), typeof import('./scriptErrors.web')];
  secureStore: [typeof import('./secureStore'), typeof import('./secureStore.web')];
  share: [typeof import('./share'), typeof import('./share.web')];
  sound: [typeof import('./sound'), typeof import('./sound.web')];
  splash: [typeof import('./splash'), typeof import('./splash.web')];
  storage: [typeof import('./storage'), typeof import('./storage.web')];
  storeVersion: [typeof import('./storeVersion'), typeof import('./storeVersion.web')];
  tolvia: [typeof import('./tolvia'), typeof import('./tolvia.web')];
  transparency: [typeof import('./transparency'), typeof import('./transparency.web')];
  updates: [typeof import('./updates'), typeof import('./updates.web')];
  vibration: [typeof import('./vibration'), typeof import('./vibration.web')];
}

type Differing = {
  [Name in keyof Sides]: Sides[Name] extends [infer Phone, infer Browser]
    ? [Browser, keyof Browser] extends [Phone, keyof Phone]
      ? never
      : Name
    : never;
}[keyof Sides];

// The type check fails here, and names the module, when the browser's version doesn't fit the phone's.
const differing: Record<Differing, true> = {};

it('has a browser side of the same form for every service of the phone', () => {
  const files = readdirSync(__dirname).filter(file => /\.tsx?$/.test(file) && !file.includes('.test.'));
  const browserSides = files.filter(file => file.includes('.web.')).map(file => file.split('.')[0]);
  const phoneSides = files.filter(file => !file.includes('.web.')).map(file => file.split('.')[0]);
  // `useAppState` uses `appState`, which has both versions.
  expect(phoneSides.filter(name => name !== 'useAppState')).toEqual(browserSides);
  expect(differing).toEqual({});
});
