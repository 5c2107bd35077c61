const { getDefaultConfig } = require('expo/metro-config');

// Builds that send the maps of the scripts along give both the same id, by which a report finds its lines.
const { SENTRY_ORG, SENTRY_PROJECT } = process.env;
const config =
  SENTRY_ORG && SENTRY_PROJECT
    ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
    : getDefaultConfig(__dirname);

// The local network, the journeys and the built app are no part of the app's sources.
const outside = ['server', 'e2e', 'dist'].map(folder => new RegExp(`^${__dirname}/${folder}/.*`));
config.resolver.blockList = [config.resolver.blockList ?? [], outside, /\.test\.tsx?$/].flat();

// Settings stand in the transformed files as texts: other settings need other files.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Libraries ask at run time whether they may explain mistakes. Here the answer is known, and their explanations go.
const { minifierConfig } = config.transformer;
minifierConfig.compress = {
  ...minifierConfig.compress,
  passes: 2,
  global_defs: { 'globalThis.__DEV__': false },
};

module.exports = config;
