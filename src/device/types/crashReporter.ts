export interface ReportContext {
  tags?: Record<string, string>;
  level?: string;
  extra?: Record<string, unknown>;
}

export interface CrashReporterSetup {
  dsn: string;
  release: string;
  dist: string;
  environment: string;
  /** Patterns are searched in the error's message and in "Type: message". */
  ignoreErrors: (string | RegExp)[];
  /** Called for each report. */
  mayReport: () => boolean;
}

export interface CrashReporterUser {
  id?: string;
  email?: string;
}

/** Only these fields are reported: an error's other fields may contain a request. */
export const factsOf = (error: unknown): { name: string; message: string; stack?: string } => {
  if (!(error instanceof Error)) return { name: 'Error', message: String(error) };
  const { name, message, stack } = error;
  return { name, message, stack };
};
