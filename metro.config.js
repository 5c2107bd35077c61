const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local network, the journeys and the built app are no part of the app's sources.
const outside = ['server', 'e2e', 'dist'].map(folder => new RegExp(`^${__dirname}/${folder}/.*`));
config.resolver.blockList = [config.resolver.blockList ?? [], outside, /\.test\.tsx?$/].flat();

// Settings stand in the transformed files as texts: other settings need other files.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

const importsAll = /styled-components|stack.lib.module.views.InteractionManager/;
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-web/dist/index' && importsAll.test(context.originModulePath)
    ? { type: 'sourceFile', filePath: `${__dirname}/scripts/lib/toolkit.web.js` }
    : context.resolveRequest(context, name, platform);

module.exports = config;
