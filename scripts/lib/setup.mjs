import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createHash } from 'node:crypto';
import { run } from './run.mjs';

const tooOld = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  return major < 20 || (major === 20 && minor < 19) || major === 21 || major === 23;
};

/** Brings the packages in step with the lock file. Everything before this line runs on plain Node. */
export const prepare = async () => {
  if (tooOld()) {
    console.error(`Ravelo needs Node 20.19, 22 or 24; this is Node ${process.versions.node}.`);
    process.exit(1);
  }
  const stamp = 'node_modules/.ravelo-lock';
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing the packages …');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(stamp, lock);
};
