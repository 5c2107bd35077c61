type Handler = (error: unknown, isFatal: boolean) => void;

/** The app's own scripts, in production and in development. */
const isOwn = (file: string) =>
  ['assets', 'src', 'node_modules'].some(folder => file.startsWith(`${location.origin}/${folder}/`));

/**
 * Errors of other scripts in the page, such as browser extensions, are ignored. So are reports without an error
 * object, such as those on `ResizeObserver`.
 */
export const handleScriptErrors = (handler: Handler) =>
  window.addEventListener('error', ({ error, filename }) => {
    if (error) handler(error, isOwn(filename));
  });
