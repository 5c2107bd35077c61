const { existsSync } = require('node:fs');
const { withAndroidManifest, withInfoPlist, withPodfileProperties } = require('expo/config-plugins');

/** Android tells of another app only when it is named here: the store, and that of flexible transport. */
const store = {
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': 'market' } }],
};
const flexibleTransport = { $: { 'android:name': 'example.zappel.app' } };

const withOtherApps = config =>
  withAndroidManifest(config, mod => {
    mod.modResults.manifest.queries.push({ intent: [store], package: [flexibleTransport] });
    return mod;
  });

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
  return {
    ...config,
    plugins: [...config.plugins, ['@sentry/react-native/expo', { organization, project }]],
  };
};

/** The files that name the project of the makers' own services: Android's pushes come through it, too. */
const withGoogleServices = config => {
  const android = './google-services.json';
  const ios = './GoogleService-Info.plist';
  const has = file => existsSync(`${__dirname}/${file}`);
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
  return { ...withFrameworks, plugins: [...config.plugins, '@react-native-firebase/app'] };
};

module.exports = ({ config }) =>
  [withWebsite, withPush, withCrashReports, withGoogleServices, withOtherApps].reduce(
    (result, change) => change(result),
    config,
  );
