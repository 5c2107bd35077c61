import { tz, tzOffset } from '@date-fns/tz';

/** The network runs on the clock of one zone, whatever zone the phone is set to. */
const NETWORK_ZONE = 'Europe/Brussels';

const DAY = 24 * 60 * 60 * 1000;

/** When Europe changes its clocks: on the last Sunday of a month, at one o'clock in Greenwich. */
const lastSunday = (year: number, month: number) => {
  const end = new Date(Date.UTC(year, month + 1, 0, 1));
  return end.getTime() - end.getUTCDay() * DAY;
};

/** Minutes by which the network's clock is ahead of Greenwich. */
export const networkOffset = (moment: Date) => {
  const year = moment.getUTCFullYear();
  const isSummer = +moment >= lastSunday(year, 2) && +moment < lastSunday(year, 9);
  return isSummer ? 120 : 60;
};

let isZoneKnown: boolean | undefined;

/** Not every phone's script engine can reckon in time zones. Where it cannot, the offset of each moment has to do. */
const inNetworkZone = (value: Date | string | number) => {
  const moment = new Date(value);
  isZoneKnown ??= !Number.isNaN(tzOffset(NETWORK_ZONE, new Date()));
  const zone = isZoneKnown ? NETWORK_ZONE : `+0${networkOffset(moment) / 60}:00`;
  return tz(zone)(moment);
};

const isPhoneOnNetworkTime = () => {
  const shows = (time: number, hours: number) => new Date(time).getTimezoneOffset() === -60 * hours;
  const thisYear = new Date().getUTCFullYear();
  return [thisYear, thisYear + 1].every(year => {
    const [spring, autumn] = [lastSunday(year, 2), lastSunday(year, 9)];
    return shows(spring - 1, 1) && shows(spring, 2) && shows(autumn - 1, 2) && shows(autumn, 1);
  });
};

/**
 * Lets the date library reckon on the network's clock. Where the phone's own clock is the same, that one does it: to
 * look up its first time zone takes a browser so long that the first departures would be late.
 */
export const network = {
  get in() {
    return isPhoneOnNetworkTime() ? undefined : inNetworkZone;
  },
};
