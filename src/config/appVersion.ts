/** The release. A test holds it equal to the version in package.json and app.json, which no bundle carries. */
export const appVersion = '28.14.8';
