/** A browser knows nothing of the apps beside it. */
export const openPackage = (_id: string): boolean => false;
