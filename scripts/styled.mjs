// Finds what `styled` accepts, but doesn't work on each target. In the browser it only supports the components of
// scripts/lib/toolkit.web.js; others would fail when they are first rendered. Android ignores its shadows. Its touchables
// have no guard against double taps; oxlint only finds those that are imported.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const [, names] = /export \{([^}]*)\}/.exec(readFileSync('scripts/lib/toolkit.web.js', 'utf8'));
const known = names.split(',').map(name => name.trim());

const faultsOf = file => {
  const text = readFileSync(join('src', file), 'utf8');
  const isForPhones = /\.(ios|android)\.tsx$/.test(file);
  const unknown = [...text.matchAll(/\bstyled\.(\w+)/g)].filter(
    ([, name]) => !isForPhones && !known.includes(name),
  );
  const unguarded = text.match(/\bstyled\.(Button|Pressable|Switch|Touchable\w*)/g) ?? [];
  return [
    ...unguarded.map(use => `${file}: ${use} presses again at a double tap: use \`styled(SafeTouchable)\``),
    ...unknown.map(([use]) => `${file}: ${use} is not in scripts/lib/toolkit.web.js`),
    ...(/^ *box-shadow:/m.test(text) ? [`${file}: use \`boxShadow\` in a style object`] : []),
  ];
};

const faults = readdirSync('src', { recursive: true })
  .filter(file => file.endsWith('.tsx'))
  .flatMap(faultsOf);
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
