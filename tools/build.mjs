import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { tool } from './run.mjs';

const quietTool = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Stands in the phones' bundles for the local network, whose port is only known later. */
export const LOCAL_NETWORK = 'http://local-network.example';

/** Builds one target ("web", "android" or "ios") into `dist/<target>`. */
export const build = async (target, folder = `dist/${target}`) => {
  if (target === 'web') {
    await tool('vite', ['build', '--outDir', folder, '--logLevel', 'error']);
    return compress(folder);
  }
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  // If the build is interrupted, half a script may remain under this name.
  const unfinished = `${folder}/unfinished.js`;
  // As the native builds do, which then compile it.
  const script = ['--entry-file', 'index.ts', '--dev', 'false', '--minify', 'false', '--bundle-output'];
  await tool('expo', ['export:embed', '--platform', target, ...script, unfinished], {
    env: { ...quietTool, EXPO_PUBLIC_LOCAL_NETWORK: LOCAL_NETWORK },
    quiet: true,
  });
  renameSync(unfinished, `${folder}/main.js`);
};

const filesBelow = folder =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name));

/** Compresses the files in advance, for the server. */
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
