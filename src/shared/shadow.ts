/** For a style object, since Android ignores shadows in the CSS of `styled`. */
export const shadow = { boxShadow: '0px 0px 20px rgba(0, 0, 0, 0.1)' } as const;
