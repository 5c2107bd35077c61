const { existsSync } = require('node:fs');

/** Firebase Analytics can't be built without its project files, so it is left out. */
const leftOut = {};
if (!existsSync(`${__dirname}/google-services.json`)) leftOut.android = null;
if (!existsSync(`${__dirname}/GoogleService-Info.plist`)) leftOut.ios = null;

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms: leftOut },
    '@react-native-firebase/analytics': { platforms: leftOut },
  },
};
