export const levels = ['debug', 'info', 'warn', 'error'] as const;
export type Level = (typeof levels)[number];

const colours: Record<Level, number> = { debug: 32, info: 94, warn: 93, error: 91 };

/** Request errors carry headers, tokens and answers in extra fields: only the usual fields are logged. */
const errorRecord = (error: Error) => {
  const { code, status } = error as { code?: unknown; status?: unknown };
  const plain = (value: unknown) => (typeof value === 'object' ? undefined : value);
  return {
    name: error.name,
    message: error.message,
    stack: error.stack,
    code: plain(code),
    status: plain(status),
  };
};

const toJson = (value: unknown) => {
  const ancestors: unknown[] = [];
  return JSON.stringify(value, function (this: unknown, _key, item: unknown) {
    if (typeof item !== 'object' || item === null) return item;
    while (ancestors.length && ancestors.at(-1) !== this) ancestors.pop();
    if (ancestors.includes(item)) return '[Circular]';
    const record = item instanceof Error ? errorRecord(item) : item;
    ancestors.push(record);
    return record;
  });
};

const word = (value: unknown) => (typeof value === 'string' ? value : (toJson(value) ?? ''));

export const formLine = (time: Date, level: Level, name: string, values: unknown[], coloured: boolean) => {
  const paint = (text: string) => (coloured ? `\u001B[${colours[level]}m${text}\u001B[39m` : text);
  return `[${time.toISOString()}]${paint(level)} ${paint(name)} | ${values.map(word).join(' ')}`;
};
