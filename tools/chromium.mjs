import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

/** Chromium without windows, which takes a quarter less time for the journeys. */
const HEADLESS = 'chromium-headless-shell';
const names = [HEADLESS, 'chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];

const onPath = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap(folder => names.map(name => join(folder, name))).find(isProgram);
};

const isProgram = path => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const install = async () => {
  console.log('Installing Chromium …');
  await run('apt-get', ['update', '-qq'], { quiet: true });
  await run('apt-get', ['install', '-y', '-qq', HEADLESS], {
    quiet: true,
    env: { DEBIAN_FRONTEND: 'noninteractive' },
  });
};

const canInstall = () => process.getuid?.() === 0 && isProgram('/usr/bin/apt-get');

/** The installed Chromium; on Debian it is installed if necessary. */
export const findChromium = async () => {
  const { CHROMIUM: named } = process.env;
  if (named && !isProgram(named)) throw new Error(`The variable CHROMIUM names no program: ${named}`);
  const found = named || onPath();
  if (found) return found;
  // The installer prints its own errors.
  if (canInstall()) await install().catch(() => undefined);
  const installed = onPath();
  if (installed) return installed;
  throw new Error('The journeys need Chromium. Install it, or name its path in the variable CHROMIUM.');
};
