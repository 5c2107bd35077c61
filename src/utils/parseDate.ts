import { tz } from '@date-fns/tz';
import { parse as parseDate, type ParseOptions } from 'date-fns/parse';
import { NETWORK_ZONE, type Moment } from './dateUtils';

/** Reads a date by its pattern, on the network's clock. Apart from the other helpers, for no first screen needs it. */
export const parse = (text: string, pattern: string, reference: Moment, options?: ParseOptions) =>
  new Date(parseDate(text, pattern, reference, { ...options, in: tz(NETWORK_ZONE) }).getTime());
