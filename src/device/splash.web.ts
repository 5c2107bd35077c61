// A browser shows an empty page, in the colours of the system.
export const keepSplash = () => {};
export const hideSplash = () => {};
