export type Build = 'dev' | 'alpha' | 'beta' | 'prod';

export const BUILD = (process.env.EXPO_PUBLIC_BUILD || 'dev') as Build;

/** Builds for the people who make the app; the others reach travellers. */
export const isDeveloperBuild = BUILD === 'dev' || BUILD === 'alpha';
