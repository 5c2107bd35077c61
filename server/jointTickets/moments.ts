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

/** "Mar 5, 2024 01:30:00 PM", as on the network's clocks. */
export const writeMoment = (moment: number) =>
  // Between time and half of the day stands a space of another kind.
  parts
    .format(moment)
    .replace(/\s/g, ' ')
    .replace(/(\d{4}),/, '$1');
