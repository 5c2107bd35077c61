import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

const FILE = resolve(import.meta.dirname, '../../src/backend/graphqlOperations.ts');

const beginning = /^(?=export const \w+(?:Document|FragmentDoc) = )/m;
const exported = /^export (?:const|function) (\w+)/gm;
const fragment = /\$\{(\w+)\}/g;
const imports = /import \{([^}]*)\} from '[^']*\/graphqlOperations';/g;
const found = (code, pattern) => [...code.matchAll(pattern)].map(([, name]) => name);

/** The common part, then each operation with its hooks. */
const [shared, ...parts] = readFileSync(FILE, 'utf8').split(beginning);
const head = shared.split('\n').filter(line => /^(import|const) /.test(line));
/** Maps exported names to the index of their part. */
const partOf = new Map(parts.flatMap((part, number) => found(part, exported).map(name => [name, number])));

const importFrom = names =>
  names
    .map(name => name.trim())
    .filter(Boolean)
    .map(name => `import { ${name} } from '${FILE}${partOf.has(name) ? `?part=${partOf.get(name)}` : ''}';`)
    .join(' ');

/**
 * All operations are generated into one file, which would be part of the first script. In a build, each becomes a
 * module of its own and is loaded with the screens that use it.
 */
export const splitOperations = {
  name: 'split-operations',
  apply: 'build',
  enforce: 'pre',
  resolveId: {
    filter: { id: /\/graphqlOperations\.ts\?part=\d+$/ },
    handler: id => id,
  },
  load: {
    filter: { id: /\/graphqlOperations\.ts(\?part=\d+)?$/ },
    handler(id) {
      const part = parts[id.split('=')[1]];
      if (!part) return shared;
      return [...head, importFrom([...new Set(found(part, fragment))]), part].join('\n');
    },
  },
  transform: {
    filter: { id: /\/src\/.*\.tsx?$/, code: /graphqlOperations/ },
    handler: code => code.replace(imports, (_, names) => importFrom(names.split(','))),
  },
};
