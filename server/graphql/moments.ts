import type { Moment } from '../world';
import { refuse } from './errors';

const first = Date.parse('2000-01-01T00:00:00Z');
const last = Date.parse('2100-01-01T00:00:00Z');

/** Parses a time; `otherwise` is the default. Timetables exist from 2000 to 2099. */
export const momentFrom = (text: string | null | undefined, otherwise: Moment): Moment => {
  if (!text) return otherwise;
  const moment = Date.parse(text);
  if (moment >= first && moment < last) return moment;
  throw refuse(`This is no date of ours: "${text.slice(0, 40)}".`, { code: 'BAD_USER_INPUT' });
};
