import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createHash } from 'node:crypto';
import { giveUp, run } from '../../tools/run.mjs';

/** Installs the packages of the lock file. Until then, scripts can only use Node's own modules. */
export const prepare = async () => {
  const stamp = 'node_modules/.ravelo-lock';
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing the packages …');
  // The crash reporter's command line tool is part of a package; its install script would otherwise download it.
  const env = { SENTRYCLI_SKIP_DOWNLOAD: '1' };
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { env }).catch(() =>
    giveUp('The packages could not be installed: npm says why above. The first time needs a connection.'),
  );
  writeFileSync(stamp, lock);
};
