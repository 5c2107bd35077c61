// Checks the structure of the app: a file imports from its own floor or a lower one, across rooms in exactly two steps
// (`@/room/thing`), and neither rooms nor files import each other in a ring. The folders beside the app are floors, too.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';

const floors = [
  ['device', 'utils'],
  ['config', 'store', 'telemetry'],
  ['backend', 'account', 'navigation', 'content'],
  ['shared', 'map'],
  ['signs', 'ticketCard', 'profile', 'widgets', 'notifications', 'transactions'],
  null, // every other folder is a room for something a traveller does
  ['navigator'],
  ['app'],
];
const roomsFloor = floors.indexOf(null);
const root = resolve('src');
/** Each may import from those before it. */
const folders = ['src', 'server', 'tools', 'phone', 'e2e', 'scripts'].map(name => resolve(name));
/** The file endings that each platform prefers. Such a variant can create or hide a ring. */
const targets = {
  browser: ['.web'],
  'Android phone': ['.android', '.native'],
  iPhone: ['.ios', '.native'],
};

const filesBelow = folder =>
  readdirSync(folder, { withFileTypes: true }).flatMap(entry => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return filesBelow(path);
    return /\.([cm]?js|tsx?)$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name) ? [path] : [];
  });

const roomOf = file => relative(root, file).split('/')[0];
const floorOf = room => {
  const floor = floors.findIndex(names => names?.includes(room));
  return floor < 0 ? roomsFloor : floor;
};

// Comments only start after a space or bracket, unlike in 'image/*' or https://…
const comments = /(?<=^|[\s({,;])(?:\/\*[\s\S]*?\*\/|\/\/.*$)/gm;
const statements = /^\s*(?:import|export)\s(type\s)?([^;'"]*?\sfrom\s)?\s*['"]([^'"]+)['"]/gm;
const calls = /(?:import|require)\(\s*['"]([^'"]+)['"]\s*,?\s*\)/g;

/** Static imports, dynamic ones, and those of types, which load nothing. */
const importsOf = file => {
  const source = readFileSync(file, 'utf8').replace(comments, '');
  const fixed = [];
  const types = [];
  for (const [, type, names, name] of source.matchAll(statements)) {
    (type || onlyTypes(names) ? types : fixed).push(name);
  }
  return { fixed, types, later: [...source.matchAll(calls)].map(match => match[1]) };
};
const onlyTypes = names => {
  const inner = names?.match(/^\s*\{([\s\S]*)\}\s*from\s$/)?.[1];
  const parts = inner
    ?.split(',')
    .map(part => part.trim())
    .filter(Boolean);
  return Boolean(parts?.length) && parts.every(part => part.startsWith('type '));
};

const targetOf = (file, name) =>
  name.startsWith('@/') ? join(root, name.slice(2)) : resolve(dirname(file), name);

const locate = (from, name, variants) => {
  const base = targetOf(from, name);
  const endings = [...variants, ''].flatMap(variant => [`${variant}.tsx`, `${variant}.ts`]);
  const tries = endings.flatMap(ending => [base + ending, join(base, 'index' + ending)]);
  return [base, ...tries].find(path => existsSync(path) && statSync(path).isFile());
};

const faults = new Set();
/** The imports between rooms: "stop signs" → a file of `stop` that imports from `signs`. */
const leans = new Map();
const files = folders.flatMap(filesBelow);
const local = name => name.startsWith('@/') || name.startsWith('.');
const graph = new Map(files.map(file => [file, importsOf(file)]));
const folderOf = path => folders.findIndex(folder => path.startsWith(folder + sep));

for (const [file, { fixed, types, later }] of graph) {
  const place = relative('', file);
  for (const name of new Set([...fixed, ...later, ...types].filter(local))) {
    const target = targetOf(file, name);
    if (folderOf(target) > folderOf(file)) faults.add(`${place} imports ${name} from a higher floor`);
    // Only the app itself has rooms.
    if (folderOf(file) > 0) continue;
    const path = relative(root, target);
    const room = path.split('/')[0];
    if (floorOf(room) > floorOf(roomOf(file))) faults.add(`${place} imports ${name} from a higher floor`);
    if (room !== roomOf(file)) leans.set(`${roomOf(file)} ${room}`, `${place} imports ${name}`);
    if (name.startsWith('@/') && path.split('/').length !== 2) {
      faults.add(`${place} imports ${name}: only @/room/thing may be seen from outside`);
    }
    if (name.startsWith('.') && room !== roomOf(file))
      faults.add(`${place} leaves its room by ${name}: use @/`);
    if (name.startsWith('@/') && room === roomOf(file))
      faults.add(`${place} imports ${name}: inside a room, be relative`);
  }
}

const rooms = [...new Set([...leans.keys()].flatMap(pair => pair.split(' ')))].sort();
/** The shortest ring from a room over rooms that follow it in the alphabet, so that each ring is reported once. */
const ringFrom = start => {
  const trails = [[start]];
  const seen = new Set();
  for (const trail of trails) {
    for (const next of rooms.filter(room => room >= start && leans.has(`${trail.at(-1)} ${room}`))) {
      if (next === start) return [...trail, start];
      if (!seen.has(next)) trails.push([...trail, next]);
      seen.add(next);
    }
  }
  return undefined;
};
for (const ring of rooms.map(ringFrom).filter(Boolean)) {
  const places = ring.slice(1).map((room, i) => leans.get(`${ring[i]} ${room}`));
  faults.add(`ring ${ring.join(' → ')}: ${places.join(', ')}`);
}

for (const [target, variants] of Object.entries(targets)) {
  const state = new Map();
  const visit = (file, trail) => {
    if (state.get(file) === 'done') return;
    if (state.get(file) === 'open') {
      const circle = [...trail.slice(trail.indexOf(file)), file].map(path => relative('', path));
      faults.add(`circle (${target}): ${circle.join(' → ')}`);
      return;
    }
    state.set(file, 'open');
    const { fixed = [], later = [] } = graph.get(file) ?? {};
    for (const name of [...fixed, ...later].filter(local)) {
      const next = locate(file, name, variants);
      if (next && graph.has(next)) visit(next, [...trail, file]);
    }
    state.set(file, 'done');
  };
  for (const file of files) visit(file, []);
}

for (const fault of faults) console.error(fault);
console.log(`${files.length} files, ${faults.size} faults against the floors`);
process.exitCode = faults.size ? 1 : 0;
