// Writes src/shared/glyphs.ts and moreGlyphs.ts: the outlines of those Material Design Icons whose names ("mdiClose")
// stand in the app's source. The whole collection weighs almost 3 MB, too much for a bundle, a test or a reload to carry.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const outlines = createRequire(import.meta.url)('@mdi/js');

const write = (target, sources) => {
  const names = new Set(sources.flatMap(name => readFileSync(name, 'utf8').match(/\bmdi[A-Z]\w+/g) ?? []));
  const unknown = [...names].filter(name => !outlines[name]);
  if (unknown.length) throw new Error(`No such glyph: ${unknown.join(', ')}`);

  const lines = [...names].sort().map(name => `export const ${name} =\n  '${outlines[name]}';\n`);
  writeFileSync(
    target,
    `// Written by scripts/glyphs.mjs from Material Design Icons (Apache License 2.0).\n${lines.join('')}`,
  );
};

const sources = readdirSync('src', { recursive: true })
  .map(name => `src/${name}`)
  .filter(name => /\.tsx?$/.test(name) && !/shared\/(moreG|g)lyphs\.ts$/.test(name));

// What the first screens need is kept apart from the rest: a file gets its outlines from where it imports them.
const isLater = name => readFileSync(name, 'utf8').includes("/moreGlyphs'");
write(
  'src/shared/glyphs.ts',
  sources.filter(name => !isLater(name)),
);
write('src/shared/moreGlyphs.ts', sources.filter(isLater));
