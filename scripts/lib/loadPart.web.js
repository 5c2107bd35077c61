/** Where a browser found a file that it had lost under its own address. */
const found = {};

/**
 * Stands in the place of `import()` in the built app. Older browsers remember a file that was lost once and never ask
 * for it again: it is there for them under another address. The others get it under its own, so that nothing runs twice.
 */
globalThis.loadPart = async path => {
  const address = new URL(path, import.meta.url).href;
  const load = from => import(/* @vite-ignore */ from);
  try {
    return await load(found[address] ?? address);
  } catch (error) {
    if (!(await fetch(address)).ok) throw error;
    return load(address).catch(() => {
      found[address] = `${address}?${Date.now()}`;
      return load(found[address]);
    });
  }
};
