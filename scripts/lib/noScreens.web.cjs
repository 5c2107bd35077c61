// Intentionally empty: see vite.config.mjs.
module.exports = {};
