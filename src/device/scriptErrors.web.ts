type Handler = (error: unknown, isFatal: boolean) => void;

/** A browser also reports what is no error of the app, such as a late layout; those come without an error. */
export const handleScriptErrors = (handler: Handler) =>
  window.addEventListener('error', ({ error }) => {
    if (error) handler(error, true);
  });
