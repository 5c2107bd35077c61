/** A constant, since package.json is not bundled. A test compares it with package.json and app.json. */
export const appVersion = '28.14.8';
