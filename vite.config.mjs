import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv } from 'vite';
import { VitePWA as serviceWorker } from 'vite-plugin-pwa';
import { firstTexts } from './scripts/lib/firstTexts.mjs';
import { splitOperations } from './scripts/lib/splitOperations.mjs';

const inBrowser = file => `${import.meta.dirname}/scripts/lib/${file}`;

/** Anybody can read what a web build contains: these stay empty there, whatever the machine has set. */
const secrets = ['DEVELOPER_CODE_WORD', 'STATUS_KEY', 'CODE_PUSH_TEST_KEY_IOS', 'CODE_PUSH_TEST_KEY_ANDROID'];

/** Two libraries ask by `require`: one would bring the whole toolkit along, the other get no address of a font. */
const requires = {
  name: 'requires',
  enforce: 'pre',
  transform: {
    filter: { id: /styled-components\.native\.esm\.js|@expo-google-fonts/ },
    handler: code =>
      code
        .replace(
          /const (\w+)=require\("react-native"\);/,
          `import*as $1 from"${inBrowser('toolkit.web.js')}";`,
        )
        .replace(/require\(('.*\.ttf')\)/, 'new URL($1, import.meta.url).href'),
  },
};

/**
 * A browser compiles most functions only when they are called, and the page waits for it. Nearly all of the first
 * scripts is called at once: by this first line it is compiled while it arrives, each part by itself.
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

/** Asks again for what was lost on the way: see `loadPart.web.js`. */
const loadAgain = {
  name: 'load-again',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk') file.code = file.code.replace(/\bimport\((?=[`'"]\.\/)/g, 'loadPart(');
      }
    },
  },
};

/** Half of the app says texts: to exchange all of that in a running page breaks it, so a changed text opens the page anew. */
const changedTexts = {
  name: 'changed-texts',
  hotUpdate({ file }) {
    if (!file.includes('/src/utils/texts/')) return undefined;
    this.environment.hot.send({ type: 'full-reload' });
    return [];
  },
};

/** The app starts without a connection. What services answer is never kept here: the app does that itself. */
const offline = serviceWorker({
  manifest: false,
  // index.web.ts does it once the first screen is there.
  injectRegister: false,
  workbox: {
    inlineWorkboxRuntime: true,
    importScripts: ['/worker.js'],
    // The first page finds all of its parts, too, when a newer build has replaced them on the server.
    clientsClaim: true,
    globPatterns: ['index.html', 'icon.png', 'assets/*.{js,ttf}'],
    // Large or rare: kept when first used.
    globIgnores: ['assets/{maplibre,Gallery,examples}*'],
    runtimeCaching: [
      {
        urlPattern: /\/assets\//,
        handler: 'CacheFirst',
        options: { cacheName: 'parts', expiration: { maxEntries: 10 } },
      },
    ],
    // Other pages are the company's own, such as that of the login.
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
      // Some libraries call the global object by the name that Metro gives it.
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
        // What draws a phone's own screens, or talks to Metro, has no use in a browser.
        'react-native-screens': inBrowser('noScreens.web.cjs'),
        expo: 'expo-modules-core',
      },
    },
    // For the development server libraries are bundled apart, which takes settings of its own.
    optimizeDeps: {
      exclude: ['@expo-google-fonts/figtree', '@expo-google-fonts/open-sans'],
      rolldownOptions: { resolve: { extensions }, shimMissingExports: true },
    },
    build: {
      outDir: 'dist/web',
      modulePreload: { polyfill: false },
      rolldownOptions: {
        // Expo's modules import types without saying so.
        shimMissingExports: true,
        output: {
          codeSplitting: {
            groups: [
              { name: 'start-react', test: /node_modules\/(react|react-dom|scheduler)\//, priority: 4 },
              // Errors are made while these run. A browser that is being watched then reads their whole script again
              // to find the line, so it is a short one.
              {
                name: 'start-drawing',
                test: /native-web\/dist\/exports\/(StyleSheet|render)\//,
                priority: 3,
              },
              // Several scripts of about the same length are compiled side by side.
              {
                name: 'start-data',
                test: /node_modules\/(@apollo|graphql|.*redux|date-fns)/,
                tags: ['$initial'],
                priority: 2,
              },
              { name: 'start-libraries', test: /node_modules/, tags: ['$initial'], priority: 1 },
              { name: 'start-app', tags: ['$initial'] },
              // Most people open the app here: one file instead of dozens.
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
