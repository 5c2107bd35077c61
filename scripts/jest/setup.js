/* global jest */
jest.mock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({}) } }));
// The library's own mock returns undefined, but some ids are created while loading.
jest.mock('expo-crypto', () => {
  const { createHash, randomUUID, webcrypto } = jest.requireActual('crypto');
  const getRandomValues = bytes => webcrypto.getRandomValues(bytes);
  const digest = async (_, bytes) => Uint8Array.from(createHash('sha256').update(bytes).digest()).buffer;
  return { ...jest.requireActual('expo-crypto'), randomUUID, getRandomValues, digest };
});
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
// Without a layout the real sheet never opens; this one always shows its content.
jest.mock('@gorhom/bottom-sheet', () => {
  const { createElement, Fragment } = jest.requireActual('react');
  const BottomSheet = ({ handleComponent: Handle, children }) =>
    createElement(Fragment, null, Handle && createElement(Handle, { animatedIndex: { value: 0 } }), children);
  return { ...jest.requireActual('@gorhom/bottom-sheet/mock'), __esModule: true, default: BottomSheet };
});
// It mistakes tests for Expo Go and logs a warning.
jest.mock('expo-notifications/build/warnOfExpoGoPushUsage', () => ({ warnOfExpoGoPushUsage: () => {} }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// Tests press faster than people do.
globalThis.countsEveryPress = true;

// Tests use the English texts.
const { setTexts } = require('../../src/utils/translate');
setTexts('en', require('../../src/utils/texts/en').en);

// The app's logs would hide the output of the tests.
console.debug = () => {};
console.info = () => {};

// The functions that phones lack.
// oxlint-disable-next-line no-eval
(0, eval)(require('../../phone/hermes.cjs').withoutThem);

// The functions that jsdom lacks.
if (global.HTMLDialogElement) {
  global.HTMLDialogElement.prototype.showModal ??= function showModal() {
    this.open = true;
  };
  global.HTMLDialogElement.prototype.close ??= function close() {
    this.open = false;
  };
  global.Element.prototype.animate ??= () => ({ cancel: () => {} });
}

// Runs immediately, since tests would end before an idle callback.
globalThis.requestIdleCallback = callback => void Promise.resolve().then(callback);
