/* global jest */
jest.mock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({}) } }));

// Components speak English in tests, as after a start.
const { setTexts } = require('../../src/utils/translate');
setTexts('en', require('../../src/utils/texts/en').en);
