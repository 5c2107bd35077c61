import { randomUUID } from '@/utils/uuid';
import { collect } from './services/collect';

export interface ReportContext {
  tags?: Record<string, string>;
  level?: string;
  extra?: Record<string, unknown>;
}

interface Setup {
  dsn: string;
  release: string;
  dist: string;
  environment: string;
  ignoreErrors: (string | RegExp)[];
  /** Asked for each report. */
  mayReport: () => boolean;
}

let setup: Setup | undefined;
const tags: Record<string, string> = {};
let user: { id?: string; email?: string } = {};

export const start = (given: Setup) => {
  setup = given.dsn ? given : undefined;
};

export const setTag = (name: string, value: string) => {
  tags[name] = value;
};

export const setUser = (given: { id?: string; email?: string }) => {
  user = given;
};

export const isIgnored = (error: { name: string; message: string }, entries: (string | RegExp)[]) =>
  [error.message, `${error.name}: ${error.message}`].some(text =>
    entries.some(entry => (typeof entry === 'string' ? text.includes(entry) : entry.test(text))),
  );

/** Of an error only its name, message and stack are reported: fields of its own may hold a request. */
export const capture = async (error: unknown, context: ReportContext = {}): Promise<string | undefined> => {
  const { name, message, stack } =
    error instanceof Error ? error : { name: 'Error', message: String(error), stack: undefined };
  if (!setup?.mayReport() || isIgnored({ name, message }, setup.ignoreErrors)) return undefined;
  const { release, dist, environment } = setup;
  const id = randomUUID();
  await collect('crashes', {
    id,
    release,
    dist,
    environment,
    user,
    error: { name, message, stack },
    level: context.level ?? 'error',
    extra: context.extra,
    tags: { ...tags, ...context.tags },
  });
  return id;
};

/** Brings the whole app down, to see whether its crashes are reported. */
export const crash = () => {
  setTimeout(() => {
    throw new Error('Crash asked for by a developer');
  });
};
