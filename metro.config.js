const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local network, the journeys and the built app are no part of the app's sources.
const outside = ['server', 'e2e', 'dist'].map(folder => new RegExp(`^${__dirname}/${folder}/.*`));
config.resolver.blockList = [config.resolver.blockList ?? [], outside, /\.test\.tsx?$/].flat();

module.exports = config;
