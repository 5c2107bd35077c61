// Writes src/shared/glyphs.ts and its like: the outlines of those Material Design Icons whose names ("mdiClose")
// stand in the app's source. The whole collection weighs almost 3 MB, too much for a bundle, a test or a reload to carry.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename } from 'node:path';

const outlines = createRequire(import.meta.url)('@mdi/js');

const files = readdirSync('src', { recursive: true })
  .map(name => `src/${name}`)
  .filter(name => /\.tsx?$/.test(name));
const targets = files.filter(name => name.endsWith('lyphs.ts'));
const sources = files.filter(name => !targets.includes(name)).map(name => readFileSync(name, 'utf8'));

// What the first screens need is kept apart from the rest: a file gets its outlines from where it imports them.
for (const target of targets) {
  const importers = sources.filter(text => text.includes(`/${basename(target, '.ts')}'`));
  const names = new Set(importers.flatMap(text => text.match(/\bmdi[A-Z]\w+/g) ?? []));
  const unknown = [...names].filter(name => !outlines[name]);
  if (unknown.length) throw new Error(`No such glyph: ${unknown.join(', ')}`);

  const lines = [...names].sort().map(name => `export const ${name} =\n  '${outlines[name]}';\n`);
  writeFileSync(
    target,
    `// Written by scripts/glyphs.mjs from Material Design Icons (Apache License 2.0).\n${lines.join('')}`,
  );
}
