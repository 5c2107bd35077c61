import type { CommandName } from './commands';

const text = { type: 'string', minLength: 1, maxLength: 10_000 };
const flag = { type: 'boolean' };
const record = { type: 'object' };
const oneOf = (...values: string[]) => ({ enum: values });

const fields = (properties: Record<string, object>, ...required: string[]) => ({
  type: 'object',
  properties,
  required,
  additionalProperties: false,
});
const inLanguages = fields({ nl: text, fr: text, en: text }, 'nl', 'fr', 'en');

/** The JSON schema of each command; invalid input is refused with an explanation. */
export const inputs: Record<CommandName, object> = {
  clock: fields({
    // The years for which there are timetables.
    now: {
      type: 'string',
      pattern: '^20\\d\\d-\\d\\d-\\d\\dT\\d\\d:\\d\\d(:\\d\\d(\\.\\d+)?)?(Z|[+-]\\d\\d:\\d\\d)$',
    },
    rate: { type: 'number', minimum: 0, maximum: 3600 },
  }),
  fault: fields(
    {
      on: text,
      answer: oneOf('fail', 'empty'),
      delay: { type: 'integer', minimum: 0, maximum: 600_000 },
      times: { anyOf: [{ type: 'integer', minimum: 1 }, { const: 'always' }] },
      status: { type: 'integer', minimum: 400, maximum: 599 },
      code: text,
      message: text,
      meta: record,
    },
    'on',
  ),
  tokens: fields({ lifetime: { type: 'integer', minimum: 1, maximum: 31_536_000 } }, 'lifetime'),
  configuration: record,
  ride: fields(
    { id: text, cancelled: flag, delay: { type: 'integer', minimum: -3600, maximum: 36_000 } },
    'id',
  ),
  vehicle: fields(
    { number: text, stopId: text, silent: flag, beacon: oneOf('sound', 'silent', 'frozen') },
    'number',
  ),
  newAccount: fields(
    {
      kind: oneOf('complete', 'new', 'unverified', 'without-favorites', 'beta', 'tickets', 'cards', 'joint'),
      givenName: text,
      familyName: text,
      email: text,
    },
    'kind',
    'givenName',
    'familyName',
    'email',
  ),
  account: fields({ id: text, reset: flag, changes: record }, 'id'),
  tickets: fields({ delay: { type: 'integer', minimum: 0, maximum: 3_600_000 } }, 'delay'),
  emergency: fields(
    { title: inLanguages, description: inLanguages, tabs: { type: 'array', items: text } },
    'title',
    'description',
  ),
  message: fields({ title: inLanguages, text: inLanguages }, 'title', 'text'),
  journal: fields({ of: text }),
  state: fields({}),
  reset: fields({
    only: oneOf(
      'clock',
      'world',
      'accounts',
      'tickets',
      'tokens',
      'configuration',
      'content',
      'faults',
      'journal',
    ),
  }),
};
