// Generates both native projects, as each phone build does, and checks that they contain what stores and travellers
// need.
import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { builds } from './nativeProjects/builds.mjs';

const parts = [
  'README.md',
  'app.config.js',
  'app.json',
  'assets',
  'package.json',
  'scripts/nativeProjects',
  'src/device/crashReporter.ts',
];

/** In a separate folder, without the developer's own settings and native projects. */
const writeProjects = async (folder, { settings, files = {} }) => {
  for (const part of parts) cpSync(part, join(folder, part), { recursive: true });
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const { PATH, HOME } = process.env;
  await promisify(execFile)('node_modules/.bin/expo', ['prebuild', '--no-install'], {
    cwd: folder,
    env: { PATH, HOME, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
  });
};

const faultsOf = async build => {
  const folder = mkdtempSync(join(tmpdir(), 'ravelo-projects-'));
  try {
    await writeProjects(folder, build);
    return build.checks
      .filter(([, file, isRight]) => !isRight(readFileSync(join(folder, file), 'utf8')))
      .map(([what, file]) => `${file} should ${what}`);
  } finally {
    rmSync(folder, { recursive: true });
  }
};

const faults = (await Promise.all(builds.map(faultsOf))).flat();
faults.forEach(fault => console.error(fault));
if (faults.length) process.exitCode = 1;
