import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { SCRIPTS, splitModules, writeScript } from './webScripts.mjs';

/** Runs in the browser, in the place of the shared script: fetches that together with the first script that uses it. */
const loader = (shared, users) => {
  const isUser = new Set(users);
  let load;
  let sharing;
  const loadShared = () =>
    (sharing ??= load(shared).catch(error => {
      sharing = undefined;
      throw error;
    }));
  const loadBoth = path => {
    if (path === 'shared') return loadShared();
    return isUser.has(path) ? Promise.all([loadShared(), load(path)]) : load(path);
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    configurable: true,
    get: () => load && loadBoth,
    set(given) {
      load = given;
    },
  });
};

/** A module ends with its own number and those of the modules it uses, with the scripts where some of them are. */
const ending = /},(\d+),(\[[\d,]*\]|{[^{}]*(?:{[^{}]*}[^{}]*)?})\);\s*(?:__r\(\d+\);\s*)*(?:\/\/.*\s*)*$/;

const modulesOf = text =>
  splitModules(text)
    .filter(part => part.startsWith('__d('))
    .map(module => {
      const [end, own, uses] = ending.exec(module) ?? [];
      if (!own) throw new Error(`A module ends unexpectedly: ${module.slice(-200)}`);
      const { paths, ...used } = JSON.parse(uses);
      return { module, end, uses, paths, used, own: Number(own) };
    });

/** Tells the first script where to find what it fetches later from the shared one. */
const addPaths = (text, own) =>
  modulesOf(text).reduce((result, { module, end, uses, paths, used }) => {
    const shared = Object.values(used).filter(number => own.has(number));
    if (!shared.length) return result;
    const all = { ...paths, ...Object.fromEntries(shared.map(number => [number, 'shared'])) };
    const rest = module.slice(0, module.length - end.length);
    return result.replace(
      module,
      () => rest + end.replace(uses, () => JSON.stringify({ ...used, paths: all })),
    );
  }, text);

/**
 * Whatever two screens share stands in one script, which the page would load before it starts, though the first
 * screen needs none of it. It grows with every screen; so it comes with the first screen that uses it.
 */
export const deferSharedScript = folder => {
  const place = join(folder, SCRIPTS);
  const read = file => readFileSync(join(place, file), 'utf8');
  const files = readdirSync(place).filter(file => file.endsWith('.js'));
  const common = files.find(file => file.startsWith('__common-'));
  const first = files.find(file => file.startsWith('index-'));
  if (!common || !first) return;
  const own = new Set(modulesOf(read(common)).map(module => module.own));
  const users = files.filter(
    file =>
      file !== common &&
      file !== first &&
      modulesOf(read(file)).some(({ used }) => Object.values(used).some(number => own.has(number))),
  );
  const shared = common.replace('__common-', 'shared-');
  const [path, ...paths] = [shared, ...users].map(file => `/${SCRIPTS}/${file}`);
  writeFileSync(join(place, first), addPaths(read(first), own));
  renameSync(join(place, common), join(place, shared));

  const text = `(${loader})(${JSON.stringify(path)},${JSON.stringify(paths)});`;
  const name = writeScript(folder, 'loader', text);
  const page = join(folder, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replaceAll(common, name));
};
