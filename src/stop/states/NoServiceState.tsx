import type { Visualisation } from '@/signs/dateTimeStrings';
import { BusNotice } from '@/shared/BusNotice';
import { format, isTodayInBelgium, isTomorrowInBelgium } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';

interface Props {
  date: Date;
  mode: Visualisation;
}

const describe = ({ date, mode }: Props) => {
  if (mode === 'now') return t('stop_not_served_today');
  if (mode === 'tomorrow') return t('stop_not_served_tomorrow');
  const time = format(date, 'HH:mm');
  if (isTodayInBelgium(date)) return t('stop_not_served_today_time', { time });
  if (isTomorrowInBelgium(date)) return t('stop_not_served_tomorrow_time', { time });
  const day = format(date, 'EEEE d LLLL yyyy', { locale: getLocaleForCurrent() });
  return t('stop_not_served_date_time', { date: day, time });
};

/** There are no more departures on this day. */
export const NoServiceState = (props: Props) => (
  <BusNotice bus="sleepingBus" title={t('no_planning_anymore')} lines={[describe(props)]} />
);
