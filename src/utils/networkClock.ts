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

/** Whether the phone's clock changes when the network's does, this year and the next. */
const isPhoneOnNetworkTime = () => {
  const year = new Date().getUTCFullYear();
  const changes = [year, year + 1].flatMap(one => [lastSunday(one, 2), lastSunday(one, 9)]);
  return changes
    .flatMap(change => [new Date(change - 1), new Date(change)])
    .every(moment => moment.getTimezoneOffset() === -networkOffset(moment));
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
