import { createHash } from 'node:crypto';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Where the scripts of a built web app stand. */
export const SCRIPTS = '_expo/static/js/web';

/** Each module of a script with what stands before the next one. */
export const splitModules = text => text.split(/^(?=__d\()/m);

/** Browsers keep a script for good, so what says something else needs another name. Answers that name. */
export const writeScript = (folder, label, text) => {
  const name = `${label}-${createHash('md5').update(text).digest('hex')}.js`;
  writeFileSync(join(folder, SCRIPTS, name), text);
  return name;
};
