const { getDefaultConfig } = require('expo/metro-config');

// Adds the same id to a script and its source map, by which crash reports are matched.
const { SENTRY_ORG, SENTRY_PROJECT } = process.env;
const config =
  SENTRY_ORG && SENTRY_PROJECT
    ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
    : getDefaultConfig(__dirname);

// These folders aren't part of the app.
const outside = ['server', 'tools', 'phone', 'e2e', 'dist'].map(
  folder => new RegExp(`^${__dirname}/${folder}/.*`),
);
config.resolver.blockList = [config.resolver.blockList ?? [], outside, /\.test\.tsx?$/].flat();

// Settings are inserted into the transformed files, so the cache depends on them.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Removes the libraries' warnings for developers from release builds.
const { minifierConfig } = config.transformer;
minifierConfig.compress = {
  ...minifierConfig.compress,
  passes: 2,
  global_defs: { 'globalThis.__DEV__': false },
};

module.exports = config;
