import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { SCRIPTS, splitModules, writeScript } from './webScripts.mjs';

const PARTS = 3;
const CALLED_AT_ONCE = '//# allFunctionsCalledOnLoad\n';
/** The texts of a language, which the first screen needs as well. */
const LANGUAGE = /^(nl|fr|en)-.*\.js$/;

/** Divides a script between its modules into parts of about the same length. */
const divide = text => {
  const parts = [''];
  for (const module of splitModules(text)) {
    if (parts.at(-1).length > text.length / PARTS) parts.push('');
    parts[parts.length - 1] += module;
  }
  return parts;
};

/**
 * A browser compiles most functions only when they are called, and the page waits for it. As nearly everything in the
 * first script is called while the app starts, it is asked to compile all of it while the script arrives; in several
 * parts, that goes on side by side.
 */
export const compileEarly = folder => {
  const place = join(folder, SCRIPTS);
  const files = readdirSync(place);
  for (const file of files.filter(name => LANGUAGE.test(name))) {
    const path = join(place, file);
    writeFileSync(path, CALLED_AT_ONCE + readFileSync(path, 'utf8'));
  }
  const first = join(
    place,
    files.find(file => /^index-.*\.js$/.test(file)),
  );
  const names = divide(readFileSync(first, 'utf8')).map((part, index) =>
    writeScript(folder, `start${index}`, CALLED_AT_ONCE + part),
  );
  rmSync(first);
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8').replace(
    /<script src="([^"]*\/)index-[^"]*" defer><\/script>/,
    (_, path) => names.map(name => `<script src="${path}${name}" defer></script>`).join(''),
  );
  writeFileSync(page, html);
};
