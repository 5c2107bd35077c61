const { withAndroidManifest } = require('expo/config-plugins');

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

module.exports = ({ config }) => withOtherApps(withWebsite(config));
