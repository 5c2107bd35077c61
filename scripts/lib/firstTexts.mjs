import { basename, resolve } from 'node:path';
import { runnerImport } from 'vite';

const ENTRY = resolve(import.meta.dirname, '../../index.web.ts');

/** Finds keys that are written in full; below, those that are composed, such as `theme_${name}`. */
const whole = /["'`](\w+)["'`]/g;
const beginning = /`(\w+_)\$\{/g;
const found = (code, pattern) => [...code.matchAll(pattern)].map(([, text]) => text);

/** The app's own code for the first screens: the entry file and everything it imports statically. */
const readFirstCode = async builder => {
  const read = new Map();
  const visit = async id => {
    if (read.has(id) || /node_modules|\0/.test(id)) return;
    read.set(id, '');
    const { code, importedIds } = await builder.load({ id, resolveDependencies: true });
    read.set(id, code ?? '');
    await Promise.all(importedIds.map(visit));
  };
  await visit(ENTRY);
  return [...read.values()].join('\n');
};

/**
 * The first screens use about a sixth of the texts. In a build, the tables in `texts/first/` only contain those; all
 * texts are loaded later.
 */
export const firstTexts = {
  name: 'first-texts',
  apply: 'build',
  load: {
    filter: { id: /\/texts\/first\/\w+\.ts$/ },
    async handler(id) {
      const language = basename(id, '.ts');
      const { module } = await runnerImport(id.replace('/first/', '/'));
      const code = await readFirstCode(this);
      const keys = new Set(found(code, whole));
      const beginnings = found(code, beginning);
      const isSaid = ([key]) => keys.has(key) || beginnings.some(start => key.startsWith(start));
      const table = Object.fromEntries(Object.entries(module[language]).filter(isSaid));
      return `export const ${language} = ${JSON.stringify(table)};`;
    },
  },
};
