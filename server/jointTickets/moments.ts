import { ZONE } from '../world/time';

const parts = new Intl.DateTimeFormat('en-US', {
  timeZone: ZONE,
  month: 'short',
  day: 'numeric',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
  hour12: true,
});

/** For example "Mar 5, 2024 01:30:00 PM", in local time. */
export const writeMoment = (moment: number) =>
  // There is a narrow no-break space before AM and PM.
  parts
    .format(moment)
    .replace(/\s/g, ' ')
    .replace(/(\d{4}),/, '$1');
