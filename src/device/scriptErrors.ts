type Handler = (error: unknown, isFatal: boolean) => void;

interface ErrorUtils {
  setGlobalHandler: (handler: Handler) => void;
}

/** Passes every uncaught script error to the handler, in place of the system's own reaction. */
export const handleScriptErrors = (handler: Handler) =>
  (globalThis as unknown as { ErrorUtils: ErrorUtils }).ErrorUtils.setGlobalHandler(handler);
