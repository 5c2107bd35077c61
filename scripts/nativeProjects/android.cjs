const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
  withMainActivity,
} = require('expo/config-plugins');

const opens = scheme => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});
const flexibleTransport = { $: { 'android:name': 'example.zappel.app' } };

/** The other apps that this one may detect on Android: the store, banking apps and the one for flexible transport. */
const withOtherApps = config =>
  withAndroidManifest(config, mod => {
    const [queries] = mod.modResults.manifest.queries;
    queries.intent.push(opens('market'), opens('bepgenapp'));
    queries.package = [flexibleTransport];
    return mod;
  });

/**
 * The Play Store refuses an app that requests a permission twice for different versions of Android. The Bluetooth library
 * does so with the location, here and again when the app is built.
 */
const withOneLocationRequest = config =>
  withAndroidManifest(config, mod => {
    mod.modResults.manifest['uses-permission-sdk-23'] = ['COARSE', 'FINE'].map(precision => ({
      $: { 'android:name': `android.permission.ACCESS_${precision}_LOCATION`, 'tools:node': 'remove' },
    }));
    return mod;
  });

const withApplication = (config, change) =>
  withAndroidManifest(config, mod => {
    change(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults));
    return mod;
  });

/** No push token is created before the traveller has given consent. */
const withHeldPushToken = config =>
  withApplication(config, application =>
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'firebase_messaging_auto_init_enabled',
      'false',
    ),
  );

/** Allows unencrypted requests if the local network of a developer's machine needs them. */
const withPlainHttp = config =>
  process.env.EXPO_PUBLIC_LOCAL_NETWORK?.startsWith('http:')
    ? withApplication(config, application => {
        application.$['android:usesCleartextTraffic'] = 'true';
      })
    : config;

const uploadKey = `
        release {
            if (findProperty('RAVELO_KEYSTORE')) {
                storeFile file(findProperty('RAVELO_KEYSTORE'))
                storePassword findProperty('RAVELO_KEYSTORE_PASSWORD')
                keyAlias findProperty('RAVELO_KEY_ALIAS')
                keyPassword findProperty('RAVELO_KEY_PASSWORD')
            }
        }`;
const chosenKey = "(findProperty('RAVELO_KEYSTORE') ? signingConfigs.release : signingConfigs.debug)";

const insert = (text, place, added) => {
  if (!place.test(text)) throw new Error(`The Android project has no ${place}.`);
  return text.replace(place, (_, before) => before + added);
};

/** Gradle reads the signing key from its own settings, so that the project contains no secrets. */
const withUploadKey = config =>
  withAppBuildGradle(config, mod => {
    const signed = insert(
      mod.modResults.contents,
      /(buildTypes \{[^]*release \{[^}]*signingConfig) signingConfigs\.debug/,
      chosenKey,
    );
    mod.modResults.contents = insert(signed, /(signingConfigs \{)/, uploadKey);
    return mod;
  });

/**
 * React Native ignores a link that arrives while it starts. That happens when the system has ended the app, for example
 * while its login page was open. This makes it the link that has started the app.
 */
const withEarlyLinks = config =>
  withMainActivity(config, mod => {
    mod.modResults.contents = insert(
      mod.modResults.contents,
      /(super\.onNewIntent\(intent\))/,
      '\n    if (reactHost?.currentReactContext == null) setIntent(intent)',
    );
    return mod;
  });

/** A release build also checks each native module, for which the usual 512 MB of metaspace aren't enough. */
const withBuildMemory = config =>
  withGradleProperties(config, mod => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(mod.modResults, 'org.gradle.jvmargs', memory);
    return mod;
  });

module.exports = {
  withBuildMemory,
  withEarlyLinks,
  withHeldPushToken,
  withOneLocationRequest,
  withOtherApps,
  withPlainHttp,
  withUploadKey,
};
