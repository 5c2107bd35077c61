const LONGEST_WAIT = 60_000;

interface Awaited {
  /** When the last of the awaited tickets was bought or activated. */
  since: string;
  /** How many tickets there will be when all have arrived. */
  expected: number;
}

/** How many tickets the lists still lack; none once they are there, or after a minute without them. */
export const pendingCount = ({ since, expected }: Awaited, listed: number, now = Date.now()) =>
  now > Date.parse(since) + LONGEST_WAIT ? 0 : Math.max(0, expected - listed);
