// In the browser, `styled.…` only supports the components of scripts/lib/toolkit.web.js. Others would fail when they
// are first rendered.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const [, names] = /export \{([^}]*)\}/.exec(readFileSync('scripts/lib/toolkit.web.js', 'utf8'));
const known = names.split(',').map(name => name.trim());

const faults = readdirSync('src', { recursive: true })
  .filter(file => file.endsWith('.tsx') && !/\.(ios|android)\.tsx$/.test(file))
  .flatMap(file =>
    [...readFileSync(join('src', file), 'utf8').matchAll(/\bstyled\.(\w+)/g)]
      .filter(([, name]) => !known.includes(name))
      .map(([use]) => `${file}: ${use} is not in scripts/lib/toolkit.web.js`),
  );
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
