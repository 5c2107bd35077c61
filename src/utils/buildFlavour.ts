export type Build = 'dev' | 'alpha' | 'beta' | 'prod';

export const BUILD = (process.env.EXPO_PUBLIC_BUILD || 'dev') as Build;

/** Whether this is a build for developers and testers, not for travellers. */
export const isDeveloperBuild = BUILD === 'dev' || BUILD === 'alpha';
