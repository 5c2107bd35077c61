import { parse as parseDate, type ParseOptions } from 'date-fns/parse';
import type { Moment } from './dateUtils';
import { network } from './networkClock';

/** Reads a date by its pattern, on the network's clock. Apart from the other helpers, for no first screen needs it. */
export const parse = (text: string, pattern: string, reference: Moment, options?: ParseOptions) =>
  new Date(parseDate(text, pattern, reference, { ...options, in: network.in }).getTime());
