/** Pages can't start apps. */
export const openPackage = (_id: string): boolean => false;
