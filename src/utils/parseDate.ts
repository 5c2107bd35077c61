import { parse as parseDate, type ParseOptions } from 'date-fns/parse';
import type { Moment } from './dateUtils';
import { network } from './networkClock';

/** Parses a date in the operator's time zone. In a file of its own, since the first screens don't need the parser. */
export const parse = (text: string, pattern: string, reference: Moment, options?: ParseOptions) =>
  new Date(parseDate(text, pattern, reference, { ...options, in: network.in }).getTime());
