import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv } from 'vite';
import { VitePWA as serviceWorker } from 'vite-plugin-pwa';
import { firstTexts } from './scripts/lib/firstTexts.mjs';
import { rewrite } from './scripts/lib/rewrite.cjs';
import { splitOperations } from './scripts/lib/splitOperations.mjs';

const inBrowser = file => `${import.meta.dirname}/scripts/lib/${file}`;

/** Always empty in a web build, since everybody can read its files. */
const secrets = ['DEVELOPER_CODE_WORD', 'STATUS_KEY', 'CODE_PUSH_TEST_KEY_IOS', 'CODE_PUSH_TEST_KEY_ANDROID'];

/**
 * These libraries use `require`: the first would import all of React Native, the second wouldn't get the addresses of
 * its fonts.
 */
const requires = {
  name: 'requires',
  enforce: 'pre',
  transform: {
    filter: { id: /styled-components\.native\.esm\.js|@expo-google-fonts/ },
    handler: (code, id) =>
      id.includes('styled-components')
        ? rewrite(
            code,
            /const (\w+)=require\("react-native"\);/,
            `import*as $1 from"${inBrowser('toolkit.web.js')}";`,
          )
        : rewrite(code, /require\(('.*\.ttf')\)/, 'new URL($1, import.meta.url).href'),
  },
};

/**
 * Browsers compile most functions only when they are first called. Nearly all functions of the first scripts are called
 * at once, so this comment makes the browser compile them while they are loading.
 */
const compileEarly = {
  name: 'compile-early',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type !== 'chunk' || !/^(index|start|nl|fr|en)/.test(file.name)) continue;
        file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
      }
    },
  },
};

/** Retries scripts that couldn't be loaded: see `loadPart.web.js`. */
const loadAgain = {
  name: 'load-again',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.dynamicImports?.length)
          file.code = rewrite(file.code, /\bimport\((?=[`'"]\.\/)/g, 'loadPart(');
      }
    },
  },
};

/**
 * Reloads the page when a text has changed, since half of the app depends on the texts and can't be replaced while it
 * runs.
 */
const changedTexts = {
  name: 'changed-texts',
  hotUpdate({ file }) {
    if (!file.includes('/src/utils/texts/')) return undefined;
    this.environment.hot.send({ type: 'full-reload' });
    return [];
  },
};

/** Lets the app start offline. Doesn't cache the answers of services, which the app does itself. */
const offline = serviceWorker({
  manifest: false,
  // index.web.ts registers it after the first screen.
  injectRegister: false,
  workbox: {
    inlineWorkboxRuntime: true,
    importScripts: ['/worker.js'],
    // Also controls the page that has installed it, which then finds all its scripts after a new build was deployed.
    clientsClaim: true,
    globPatterns: ['index.html', 'icon.png', 'assets/*.{js,ttf}'],
    // Large or rarely used: cached when they are first used.
    globIgnores: ['assets/{maplibre,Gallery,examples}*'],
    runtimeCaching: [
      {
        urlPattern: /\/assets\//,
        handler: 'CacheFirst',
        options: { cacheName: 'parts', expiration: { maxEntries: 10 } },
      },
    ],
    // All other pages come from the server, such as the login.
    navigateFallbackAllowlist: [
      /^\/($|(stop|line|ride|detour|faq|favorites|routeplanner|profile|permissions|inbox|products)(\/|$))/,
    ],
  },
});

const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'];

export default defineConfig(({ command, mode }) => {
  const settings = loadEnv(mode, import.meta.dirname, 'EXPO_PUBLIC_');
  for (const name of secrets) settings[`EXPO_PUBLIC_${name}`] = '';
  const texts = Object.entries(settings).map(([name, text]) => [`process.env.${name}`, JSON.stringify(text)]);
  return {
    plugins: [react(), requires, firstTexts, splitOperations, changedTexts, compileEarly, loadAgain, offline],
    define: {
      __DEV__: String(command === 'serve'),
      // Some libraries use Metro's name for the global object.
      global: 'globalThis',
      'process.env.EXPO_OS': '"web"',
      ...Object.fromEntries(texts),
      'process.env': '{}',
    },
    resolve: {
      extensions,
      tsconfigPaths: true,
      alias: {
        'react-native': 'react-native-web',
        // Only needed on phones or for Metro.
        'react-native-screens': inBrowser('noScreens.web.cjs'),
        expo: 'expo-modules-core',
      },
    },
    // The development server bundles libraries separately, with its own settings.
    optimizeDeps: {
      exclude: ['@expo-google-fonts/figtree', '@expo-google-fonts/open-sans'],
      rolldownOptions: { resolve: { extensions }, shimMissingExports: true },
    },
    build: {
      outDir: 'dist/web',
      modulePreload: { polyfill: false },
      rolldownOptions: {
        // Expo's modules import types without marking them as such.
        shimMissingExports: true,
        output: {
          codeSplitting: {
            groups: [
              { name: 'start-react', test: /node_modules\/(react|react-dom|scheduler)\//, priority: 4 },
              // These modules create errors while they run. Automated browsers then parse the whole script again to
              // find the line, so it is kept short.
              {
                name: 'start-drawing',
                test: /native-web\/dist\/exports\/(StyleSheet|render)\//,
                priority: 3,
              },
              // Browsers compile several scripts of similar size in parallel.
              {
                name: 'start-data',
                test: /node_modules\/(@apollo|graphql|.*redux|date-fns)/,
                tags: ['$initial'],
                priority: 2,
              },
              { name: 'start-libraries', test: /node_modules/, tags: ['$initial'], priority: 1 },
              { name: 'start-app', tags: ['$initial'] },
              // The usual first screen: one file instead of dozens.
              {
                name: 'home',
                test: /src\/(home\/(HomeScreen|firstDepartures)|navigator\/MainNavigator)\.tsx?$/,
              },
            ],
          },
        },
      },
    },
  };
});
