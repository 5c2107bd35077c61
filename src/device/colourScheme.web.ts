/** Scroll bars and the page behind the app follow. */
export const setScheme = (scheme: 'auto' | 'light' | 'dark') => {
  document.documentElement.style.colorScheme = scheme === 'auto' ? 'light dark' : scheme;
};
