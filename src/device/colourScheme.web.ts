/** Affects scroll bars and the page's background. */
export const setScheme = (scheme: 'auto' | 'light' | 'dark') => {
  document.documentElement.style.colorScheme = scheme === 'auto' ? 'light dark' : scheme;
};
