const { existsSync } = require('node:fs');
const { withInfoPlist, withPodfileProperties } = require('expo/config-plugins');
const {
  withHeldPushToken,
  withOtherApps,
  withPlainHttp,
  withUploadKey,
} = require('./scripts/phones/android.cjs');

const withPlugins = (config, ...plugins) => ({ ...config, plugins: [...config.plugins, ...plugins] });

/** A store takes a build only when its number is higher than all before. */
const withBuildNumber = config => {
  const number = process.env.BUILD_NUMBER || '1';
  if (!/^[1-9]\d*$/.test(number)) throw new Error(`BUILD_NUMBER must be a whole number, not "${number}".`);
  return {
    ...config,
    android: { ...config.android, versionCode: Number(number) },
    ios: { ...config.ios, buildNumber: number, appleTeamId: process.env.APPLE_TEAM_ID || undefined },
  };
};

/** The website's pages of stops, lines, rides and tickets; their addresses may begin with a language. */
const pages = ['/haltes', '/rit/', '/lijnen/', '/tickets'].flatMap(path => [`${path}.*`, `/..${path}.*`]);

/** Such links open in the app on the hosts that are set, once each host names the app as its own. */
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

/** "local" is the key of the local network, which phones do without. */
const hasKey = name => ![undefined, '', 'local'].includes(process.env[name]);

/** Pushes that arrive while the app is closed may wake it, so that its inbox is up to date. */
const withPush = config =>
  hasKey('EXPO_PUBLIC_AIRSHIP_APP_KEY')
    ? withInfoPlist(config, mod => {
        const modes = new Set(mod.modResults.UIBackgroundModes).add('remote-notification');
        mod.modResults.UIBackgroundModes = [...modes];
        return mod;
      })
    : config;

/** Sends the maps of the scripts along with each release build, so that reports name the lines of the sources. */
const withCrashReports = config => {
  const { SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env;
  if (!organization || !project) return config;
  return withPlugins(config, ['@sentry/react-native/expo', { organization, project }]);
};

const has = file => existsSync(`${__dirname}/${file}`);

/** The files that name the project of the makers' own services: Android's pushes come through it, too. */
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

/** Scripts that come over the air run with all that the app may do, so it takes only signed ones. */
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
      // The developers' own deployment takes the place of this one for a moment; only a header that is here may change.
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
    withPush,
    withCrashReports,
    withGoogleServices,
    withUpdates,
    withOtherApps,
    withHeldPushToken,
    withPlainHttp,
    withUploadKey,
  ].reduce((result, change) => change(result), config);
