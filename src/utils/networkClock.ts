import { tz, tzOffset } from '@date-fns/tz';

/** All times are shown in the operator's time zone, whatever the phone's is. */
const NETWORK_ZONE = 'Europe/Brussels';

const DAY = 24 * 60 * 60 * 1000;

/** Europe changes its clocks on the last Sunday of a month, at 01:00 UTC. */
const lastSunday = (year: number, month: number) => {
  const end = new Date(Date.UTC(year, month + 1, 0, 1));
  return end.getTime() - end.getUTCDay() * DAY;
};

/** The offset of the operator's time zone from UTC, in minutes. */
export const networkOffset = (moment: Date) => {
  const year = moment.getUTCFullYear();
  const isSummer = +moment >= lastSunday(year, 2) && +moment < lastSunday(year, 9);
  return isSummer ? 120 : 60;
};

let isZoneKnown: boolean | undefined;

/** Some phones' script engines know no time zones: there the offset is computed by hand. */
const inNetworkZone = (value: Date | string | number) => {
  const moment = new Date(value);
  isZoneKnown ??= !Number.isNaN(tzOffset(NETWORK_ZONE, new Date()));
  const zone = isZoneKnown ? NETWORK_ZONE : `+0${networkOffset(moment) / 60}:00`;
  return tz(zone)(moment);
};

/** Whether the phone's clock has the same offset as the operator's, this year and the next. */
const isPhoneOnNetworkTime = () => {
  const year = new Date().getUTCFullYear();
  const changes = [year, year + 1].flatMap(one => [lastSunday(one, 2), lastSunday(one, 9)]);
  return changes
    .flatMap(change => [new Date(change - 1), new Date(change)])
    .every(moment => moment.getTimezoneOffset() === -networkOffset(moment));
};

/**
 * Options for date-fns to use the operator's time zone. Where the phone has the same one, plain dates do: a browser's
 * first time zone lookup is slow enough to delay the first departures.
 */
export const network = {
  get in() {
    return isPhoneOnNetworkTime() ? undefined : inNetworkZone;
  },
};
