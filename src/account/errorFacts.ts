type Facts = Partial<Record<'name' | 'message' | 'status' | 'code', string | number>>;

const plain = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

/** The fields of an error that may be logged, stored and reported: none that contain a request or an answer. */
export const errorFacts = (error: unknown): Facts => {
  const { status, code, extensions, response } = Object(error) as Record<string, unknown>;
  const refusal = Object(extensions ?? response) as Record<string, unknown>;
  const facts = {
    ...(error instanceof Error && { name: error.name, message: error.message }),
    status: plain(status ?? refusal.status),
    code: plain(code ?? refusal.code),
  };
  return Object.fromEntries(Object.entries(facts).filter(([, value]) => value !== undefined));
};
