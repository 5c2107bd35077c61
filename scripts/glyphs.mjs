// Writes src/shared/glyphs.ts and similar files: the outlines of the Material Design Icons whose names ("mdiClose")
// appear in the app's source. The whole collection has almost 3 MB, too much for bundles, tests and reloads.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename } from 'node:path';
import { format, resolveConfig } from 'prettier';

const outlines = createRequire(import.meta.url)('@mdi/js');

const files = readdirSync('src', { recursive: true })
  .map(name => `src/${name}`)
  .filter(name => /\.tsx?$/.test(name));
const targets = files.filter(name => name.endsWith('lyphs.ts'));
const sources = files.filter(name => !targets.includes(name)).map(name => readFileSync(name, 'utf8'));

// Separate files for the first screens and for the others. Icons are written to the file from which they are imported.
for (const target of targets) {
  const importers = sources.filter(text => text.includes(`/${basename(target, '.ts')}'`));
  const names = new Set(importers.flatMap(text => text.match(/\bmdi[A-Z]\w+/g) ?? []));
  const unknown = [...names].filter(name => !outlines[name]);
  if (unknown.length) throw new Error(`No such glyph: ${unknown.join(', ')}`);

  const lines = [...names].sort().map(name => `export const ${name} = '${outlines[name]}';\n`);
  const text = `// Written by scripts/glyphs.mjs from Material Design Icons (Apache License 2.0).\n${lines.join('')}`;
  writeFileSync(target, await format(text, { ...(await resolveConfig(target)), filepath: target }));
}
