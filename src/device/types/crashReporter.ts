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
  /** Matched anywhere in an error's message, or in "Type: message". */
  ignoreErrors: (string | RegExp)[];
  /** Asked for each report. */
  mayReport: () => boolean;
}

export interface CrashReporterUser {
  id?: string;
  email?: string;
}

/** What is reported of an error: fields of its own may hold a request. */
export const factsOf = (error: unknown): { name: string; message: string; stack?: string } => {
  if (!(error instanceof Error)) return { name: 'Error', message: String(error) };
  const { name, message, stack } = error;
  return { name, message, stack };
};
