/* global jest */
jest.mock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({}) } }));
// The ready-made stand-in answers undefined, and some ids are made while loading.
jest.mock('expo-crypto', () => {
  const { createHash, randomUUID, webcrypto } = jest.requireActual('crypto');
  const getRandomValues = bytes => webcrypto.getRandomValues(bytes);
  const digest = async (_, bytes) => Uint8Array.from(createHash('sha256').update(bytes).digest()).buffer;
  return { ...jest.requireActual('expo-crypto'), randomUUID, getRandomValues, digest };
});
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
// Without a phone's layout the real one never opens: this one shows all that it holds.
jest.mock('@gorhom/bottom-sheet', () => {
  const { createElement, Fragment } = jest.requireActual('react');
  const BottomSheet = ({ handleComponent: Handle, children }) =>
    createElement(Fragment, null, Handle && createElement(Handle, { animatedIndex: { value: 0 } }), children);
  return { ...jest.requireActual('@gorhom/bottom-sheet/mock'), __esModule: true, default: BottomSheet };
});
// It takes a test for Expo's own app and complains.
jest.mock('expo-notifications/build/warnOfExpoGoPushUsage', () => ({ warnOfExpoGoPushUsage: () => {} }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Components speak English in tests, as after a start.
const { setTexts } = require('../../src/utils/translate');
setTexts('en', require('../../src/utils/texts/en').en);

// The app's own log would bury what a test has to say.
console.debug = () => {};
console.info = () => {};

// What the browser of the tests lacks of a real one.
if (global.HTMLDialogElement) {
  global.HTMLDialogElement.prototype.showModal ??= function showModal() {
    this.open = true;
  };
  global.HTMLDialogElement.prototype.close ??= function close() {
    this.open = false;
  };
  global.Element.prototype.animate ??= () => ({ cancel: () => {} });
}

// A test's screen has nothing to do between two steps, and what waits for that would come after the test's end.
globalThis.requestIdleCallback = callback => void Promise.resolve().then(callback);
