/** The addresses at which files were found after their own had failed. */
const found = {};

/**
 * Replaces `import()` in the built app. Older browsers remember a failed file and never request it again, so they need
 * another address. Other browsers use the original one, so that nothing runs twice.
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
