import { postToCollector } from '@/utils/postToCollector';
import { randomUUID } from '@/utils/uuid';
import {
  factsOf,
  type CrashReporterSetup,
  type CrashReporterUser,
  type ReportContext,
} from './types/crashReporter';

export type { ReportContext };

let setup: CrashReporterSetup | undefined;
const tags: Record<string, string> = {};
let user: CrashReporterUser = {};

export const start = (given: CrashReporterSetup) => {
  setup = given.dsn ? given : undefined;
};

export const setTag = (name: string, value: string) => {
  tags[name] = value;
};

export const setUser = (given: CrashReporterUser) => {
  user = given;
};

const isIgnored = (error: { name: string; message: string }, entries: (string | RegExp)[]) =>
  [error.message, `${error.name}: ${error.message}`].some(text =>
    entries.some(entry => (typeof entry === 'string' ? text.includes(entry) : entry.test(text))),
  );

export const capture = async (error: unknown, context: ReportContext = {}): Promise<string | undefined> => {
  const facts = factsOf(error);
  if (!setup?.mayReport() || isIgnored(facts, setup.ignoreErrors)) return undefined;
  const { release, dist, environment } = setup;
  const id = randomUUID();
  await postToCollector('crashes', {
    id,
    release,
    dist,
    environment,
    user,
    error: facts,
    level: context.level ?? 'error',
    extra: context.extra,
    tags: { ...tags, ...context.tags },
  });
  return id;
};

/** Crashes the app, to test the reports. */
export const crash = () => {
  setTimeout(() => {
    throw new Error('Crash asked for by a developer');
  });
};
