/** Replaces a part of a library's code. Fails if that part is missing, since the library must have changed then. */
const rewrite = (code, pattern, replacement) => {
  if (code.search(pattern) < 0) throw new Error(`A library's code no longer contains ${pattern}`);
  return code.replace(pattern, replacement);
};

module.exports = { rewrite };
