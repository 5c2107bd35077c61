import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { compileEarly } from './compileEarly.mjs';
import { tool } from './run.mjs';
import { deferSharedScript } from './sharedScript.mjs';

const quietTool = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};

const onlyForTheWeb = {
  // Modules hand over what they export as it is, not by a function for each name. That suffices where a module runs
  // when it is first needed, and makes the app an eighth smaller.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
  // Anybody can read what a web build contains: these stay empty there, whatever the machine has set.
  EXPO_PUBLIC_DEVELOPER_CODE_WORD: '',
  EXPO_PUBLIC_STATUS_KEY: '',
  EXPO_PUBLIC_CODE_PUSH_TEST_KEY_IOS: '',
  EXPO_PUBLIC_CODE_PUSH_TEST_KEY_ANDROID: '',
};

/** Makes the bundles of one target ("web", "android" or "ios") in `dist/<target>`. */
export const build = async (target, folder = `dist/${target}`) => {
  rmSync(folder, { recursive: true, force: true });
  await tool('expo', ['export', '--platform', target, '--output-dir', folder], {
    env: { ...quietTool, ...(target === 'web' && onlyForTheWeb) },
    quiet: true,
  });
  if (target !== 'web') return;
  deferSharedScript(folder);
  compileEarly(folder);
  await compress(folder);
};

const filesBelow = folder =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name));

/** The server hands out these copies as they are. */
const compress = folder =>
  Promise.all(
    filesBelow(folder)
      .filter(file => /\.(js|css|html|json|svg|ttf)$/.test(file))
      .map(async file => {
        const content = readFileSync(file);
        const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 11 } };
        writeFileSync(`${file}.br`, await promisify(brotliCompress)(content, quality));
        writeFileSync(`${file}.gz`, await promisify(gzip)(content));
      }),
  );
