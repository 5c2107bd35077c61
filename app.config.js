const { existsSync } = require('node:fs');
const { withInfoPlist, withPodfileProperties } = require('expo/config-plugins');
const {
  withBuildMemory,
  withEarlyLinks,
  withHeldPushToken,
  withOneLocationRequest,
  withOtherApps,
  withPlainHttp,
  withUploadKey,
} = require('./scripts/nativeProjects/android.cjs');

const withPlugins = (config, ...plugins) => ({ ...config, plugins: [...config.plugins, ...plugins] });

/** Stores only accept a build with a higher number than all earlier ones. */
const withBuildNumber = config => {
  const number = process.env.BUILD_NUMBER || '1';
  if (!/^[1-9]\d*$/.test(number)) throw new Error(`BUILD_NUMBER must be a whole number, not "${number}".`);
  return {
    ...config,
    android: { ...config.android, versionCode: Number(number) },
    ios: { ...config.ios, buildNumber: number, appleTeamId: process.env.APPLE_TEAM_ID || undefined },
  };
};

/** The website's pages about stops, lines, rides and tickets. Their addresses can start with a language. */
const pages = ['/haltes', '/rit/', '/lijnen/', '/tickets'].flatMap(path => [`${path}.*`, `/..${path}.*`]);

/** Opens these links in the app. Each host must also publish a file that names the app. */
const withWebsite = config => {
  const prefixes = process.env.EXPO_PUBLIC_WEBSITE_PREFIXES;
  if (!prefixes) return config;
  const hosts = prefixes.split(',').map(prefix => new URL(prefix).hostname);
  const addresses = hosts.flatMap(host => pages.map(pathPattern => ({ scheme: 'https', host, pathPattern })));
  const filter = {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: addresses,
  };
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: hosts.map(host => `applinks:${host}`) },
    android: { ...config.android, intentFilters: [filter] },
  };
};

/** "local" is the key of the local network, which phones don't use for this. */
const hasKey = name => ![undefined, '', 'local'].includes(process.env[name]);

/** What an iPhone may start the app for in the background. */
const withBackgroundModes = config =>
  withInfoPlist(config, mod => {
    const modes = new Set(mod.modResults.UIBackgroundModes);
    // Added by `expo-task-manager`. Apple asks about modes that an app doesn't use.
    modes.delete('fetch');
    // Push messages keep the inbox up to date.
    if (hasKey('EXPO_PUBLIC_AIRSHIP_APP_KEY')) modes.add('remote-notification');
    mod.modResults.UIBackgroundModes = [...modes];
    return mod;
  });

/** Uploads the source maps of each release build, so that crash reports contain the lines of the sources. */
const withCrashReports = config => {
  const { SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env;
  if (!organization || !project) return config;
  return withPlugins(config, ['@sentry/react-native/expo', { organization, project }]);
};

const has = file => existsSync(`${__dirname}/${file}`);

/** The project files of Firebase, which push messages on Android also need. */
const withGoogleServices = config => {
  const android = './google-services.json';
  const ios = './GoogleService-Info.plist';
  const named = {
    ...config,
    android: has(android) ? { ...config.android, googleServicesFile: android } : config.android,
    ios: has(ios) ? { ...config.ios, googleServicesFile: ios } : config.ios,
  };
  if (!has(android) || !has(ios)) return named;
  const withFrameworks = withPodfileProperties(named, mod => {
    mod.modResults['ios.useFrameworks'] = 'dynamic';
    return mod;
  });
  return withPlugins(withFrameworks, '@react-native-firebase/app', [
    '@react-native-firebase/analytics',
    { ios: { withoutAdIdSupport: true } },
  ]);
};

/** Only accepts signed updates, since their scripts can do everything that the app can. */
const withUpdates = config => {
  const { UPDATES_ADDRESS: url, UPDATES_RUNTIME_VERSION: runtimeVersion = config.version } = process.env;
  if (!url) return config;
  const certificate = './updates-certificate.pem';
  if (!has(certificate)) throw new Error(`UPDATES_ADDRESS needs ${certificate}, which checks the updates.`);
  return {
    ...config,
    runtimeVersion,
    updates: {
      url,
      // Testers can temporarily switch to another channel. Only headers that are listed here can be changed at run
      // time.
      requestHeaders: { 'expo-channel-name': process.env.EXPO_PUBLIC_BUILD || 'dev' },
      codeSigningCertificate: certificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    },
  };
};

module.exports = ({ config }) =>
  [
    withBuildNumber,
    withWebsite,
    withBackgroundModes,
    withCrashReports,
    withGoogleServices,
    withUpdates,
    withBuildMemory,
    withOtherApps,
    withOneLocationRequest,
    withEarlyLinks,
    withHeldPushToken,
    withPlainHttp,
    withUploadKey,
  ].reduce((result, change) => change(result), config);
