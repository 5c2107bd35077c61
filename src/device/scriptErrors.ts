type Handler = (error: unknown, isFatal: boolean) => void;

interface ErrorUtils {
  setGlobalHandler: (handler: Handler) => void;
}

/** From now on every script error that nothing else caught comes here, and the system does nothing about it. */
export const handleScriptErrors = (handler: Handler) =>
  (globalThis as unknown as { ErrorUtils: ErrorUtils }).ErrorUtils.setGlobalHandler(handler);
