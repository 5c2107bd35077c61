import type { LinePassage, LineTimetableCell, LineTimetableRow } from '@/backend/graphqlOperations';
import {
  absoluteNumberOfMinutesBetween,
  isCancelled,
  isEarly,
  isLate,
  isNotServed,
  isRealtime,
  plannedAndExpected,
  timeOf,
} from '@/signs/departures';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

export type PassageState = 'cancelled' | 'notServed' | 'gone' | 'early' | 'late' | 'onTime' | 'planned';

export const isPassage = (cell: LineTimetableCell): cell is LinePassage => cell.__typename === 'LinePassage';

/** The ride left this stop before the start of the shown timetable. */
export const isGreyedOut = ({ greyedOutPassageIndices }: LineTimetableRow, index: number) =>
  greyedOutPassageIndices?.includes(index) ?? false;

const minutesOff = (passage: LinePassage) =>
  Math.round(absoluteNumberOfMinutesBetween(...plannedAndExpected(passage)));

/** Only the most important state is shown: not served or cancelled, then departed, then delayed. */
export const stateOf = (passage: LinePassage, isGone: boolean): PassageState => {
  if (isCancelled(passage)) return 'cancelled';
  if (isNotServed(passage)) return 'notServed';
  if (isGone) return 'gone';
  if (isEarly(passage) && minutesOff(passage)) return 'early';
  if (isLate(passage) && minutesOff(passage)) return 'late';
  return isRealtime(passage) ? 'onTime' : 'planned';
};

/** The deviation from the timetable, such as "+2"; empty without a live time. */
export const deviationOf = (passage: LinePassage, state: PassageState) => {
  if (state === 'early') return `-${minutesOff(passage)}`;
  if (state === 'late') return `+${minutesOff(passage)}`;
  return state === 'onTime' ? '+0' : '';
};

const spokenTime = (time: string) => format(time, `HH '${t('hour')}' mm`);

const speak = (passage: LinePassage) => {
  const planned = timeOf('departure', passage.planned);
  const expected = timeOf('departure', passage.realtime);
  if (!planned) return passage.departureText ?? '';
  if (!expected || !isRealtime(passage) || !(isEarly(passage) || isLate(passage))) return spokenTime(planned);
  return t('acc_line_departure_eary_late', {
    realtimeTime: spokenTime(expected),
    theoreticalTime: spokenTime(planned),
  });
};

/** The label with all departures of a stop. */
export const getRowLabel = (row: LineTimetableRow) => {
  const stop = { stop_name: row.stopName ?? '' };
  const passages = (row.columns ?? []).flatMap((cell, index) =>
    isPassage(cell) ? [{ passage: cell, isGone: isGreyedOut(row, index) }] : [],
  );
  if (!row.isServed && passages.every(({ passage }) => isCancelled(passage))) {
    return t('acc_line_no_departures_because_disruption_label', stop);
  }
  const open = passages.filter(
    ({ passage, isGone }) => !isGone && !isCancelled(passage) && !isNotServed(passage),
  );
  return open.length > 0
    ? t('acc_line_departures_label', { departures: open.map(({ passage }) => speak(passage)).join(', ') })
    : t('acc_line_no_departures_label', stop);
};
