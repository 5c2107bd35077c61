type Handler = (error: unknown, isFatal: boolean) => void;

/** The app's files, built or while it is being written. */
const isOwn = (file: string) =>
  ['assets', 'src', 'node_modules'].some(folder => file.startsWith(`${location.origin}/${folder}/`));

/**
 * Scripts of others run in the page, too, such as those of the browser's extensions: their errors break nothing of the
 * app. A browser also reports what is no error at all, such as a late layout; that comes without one.
 */
export const handleScriptErrors = (handler: Handler) =>
  window.addEventListener('error', ({ error, filename }) => {
    if (error) handler(error, isOwn(filename));
  });
