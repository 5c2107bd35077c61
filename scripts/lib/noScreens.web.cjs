// Nothing: see vite.config.mjs.
module.exports = {};
