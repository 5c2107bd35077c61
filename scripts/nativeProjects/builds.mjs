const manifest = 'android/app/src/main/AndroidManifest.xml';
const gradle = 'android/app/build.gradle';
const activity = 'android/app/src/main/java/com/quorvane/ravelo/MainActivity.kt';
const plist = 'ios/Ravelo/Info.plist';

const has = pattern => text => pattern.test(text);
const lacks = pattern => text => !pattern.test(text);
/** The start of an entry's value in a property list. */
const holds = (key, value) => has(new RegExp(`<key>${key}</key>\\s*<${value}`));

/**
 * The crash reporter masks views by their class names: if a library renames one, a ticket's code would become
 * visible.
 */
const coveredViews = {
  RNSVGSvgView: 'react-native-svg/apple/Elements/RNSVGSvgView.h',
  'com.horcrux.svg.SvgView': 'react-native-svg/android/src/main/java/com/horcrux/svg/SvgView.java',
  MLRNMapView: '@maplibre/maplibre-react-native/ios/components/map-view/MLRNMapView.h',
  'org.maplibre.reactnative.components.mapview.MLRNMapView':
    '@maplibre/maplibre-react-native/android/src/main/java/org/maplibre/reactnative/components/mapview/MLRNMapView.kt',
  RNPDFPdfView: 'react-native-pdf/ios/RNPDFPdf/RNPDFPdfView.h',
  'org.wonday.pdf.PdfView': 'react-native-pdf/android/src/main/java/org/wonday/pdf/PdfView.java',
};
const coverChecks = Object.entries(coveredViews).flatMap(([name, file]) => [
  [`cover ${name} in a crash report's picture`, 'src/device/crashReporter.ts', has(new RegExp(`'${name}'`))],
  [
    `name its view ${name}`,
    `node_modules/${file}`,
    has(new RegExp(`(class|@interface) ${name.split('.').pop()}\\b`)),
  ],
]);

/**
 * The settings of a build, additional files in the repository's root, and the expected content of the native
 * projects.
 */
const release = {
  settings: { BUILD_NUMBER: '412', APPLE_TEAM_ID: 'TEAM123456', UPDATES_ADDRESS: 'https://updates.example' },
  files: {
    'google-services.json': '{}',
    'GoogleService-Info.plist': '<plist version="1.0"><dict/></plist>',
    'updates-certificate.pem': 'certificate',
  },
  checks: [
    ['let the app look for banking apps', manifest, has(/<queries>[^]*scheme="bepgenapp"[^]*<\/queries>/)],
    ['let the app look for banking apps', plist, has(/<string>bepgenapp</)],
    ['make releases for travellers', 'README.md', has(/^export EXPO_PUBLIC_BUILD=prod$/m)],
    ['carry the number of the build', gradle, has(/versionCode 412\n/)],
    ['carry the number of the build', plist, holds('CFBundleVersion', 'string>412<')],
    [
      'sign with the key for the store',
      gradle,
      has(/buildTypes \{[^]*release \{[^}]*signingConfig\(.*\? signingConfigs\.release/),
    ],
    [
      'give Gradle enough memory for a release',
      'android/gradle.properties',
      has(/^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1024m$/m),
    ],
    ['sign for the team', 'ios/Ravelo.xcodeproj/project.pbxproj', has(/DEVELOPMENT_TEAM = TEAM123456;/)],
    ['let nothing be sent in the clear', manifest, lacks(/usesCleartextTraffic="true"/)],
    ['open a link that arrives while the app starts', activity, has(/ setIntent\(intent\)/)],
    ['ask for no push token by itself', manifest, has(/firebase_messaging_auto_init_enabled" \S+="false"/)],
    ...coverChecks,
    ['do without Face ID', plist, lacks(/NSFaceIDUsageDescription/)],
    ['say that no movement is used', plist, holds('NSMotionUsageDescription', "string>Ravelo doesn't")],
    ['say that no microphone is used', plist, holds('NSMicrophoneUsageDescription', "string>Ravelo doesn't")],
    ['say that no photos are used', plist, holds('NSPhotoLibraryUsageDescription', "string>Ravelo doesn't")],
    [
      'find vehicles without asking for the location',
      manifest,
      has(/BLUETOOTH_SCAN" android:usesPermissionFlags="neverForLocation"/),
    ],
    [
      'request the location in one way',
      manifest,
      has(/<uses-permission-sdk-23 \S+_FINE_LOCATION" tools:node="remove"\/>/),
    ],
    [
      'run in the background for the location alone',
      plist,
      holds('UIBackgroundModes', 'array>\\s*<string>location</string>\\s*</array>'),
    ],
    ['tell why Bluetooth is used', plist, holds('NSBluetoothAlwaysUsageDescription', 'string>Ravelo recog')],
    ['answer the question about encryption', plist, holds('ITSAppUsesNonExemptEncryption', 'false')],
    ['count without advertising', 'ios/Podfile', has(/^\$RNFirebaseAnalyticsWithoutAdIdSupport = true$/m)],
    ['start when it is built with Xcode 27', plist, holds('UIApplicationSceneManifest', 'dict>')],
    ['name the address of updates', manifest, has(/EXPO_UPDATE_URL" \S+="https:\/\/updates\.example"/)],
    ['take signed updates alone', manifest, has(/updates\.CODE_SIGNING_CERTIFICATE"/)],
    [
      'take signed updates alone',
      'ios/Ravelo/Supporting/Expo.plist',
      has(/EXUpdatesCodeSigningCertificate</),
    ],
  ],
};

const withLocalNetwork = {
  settings: { EXPO_PUBLIC_LOCAL_NETWORK: 'http://192.168.1.2:4000' },
  checks: [['reach a local network without a certificate', manifest, has(/usesCleartextTraffic="true"/)]],
};

export const builds = [release, withLocalNetwork];
