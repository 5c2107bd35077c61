import { BusNotice } from '@/shared/BusNotice';
import { Button } from '@/shared/Button';
import { format, isTodayInBelgium, type Moment } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

interface Props {
  currentSearchDate?: Moment;
  nextInPlanningDate: Moment;
  onPress: () => void;
}

const describe = (date: Moment) =>
  isTodayInBelgium(date)
    ? t('stop_no_planning_search_date_description_today')
    : t('stop_no_planning_search_date_description_date', {
        date: format(date, 'dd/MM/yyyy'),
        time: format(date, 'HH:mm'),
      });

/** There are no departures until a later day, which a button opens. */
export const StopNextInPlanningState = ({ currentSearchDate, nextInPlanningDate, onPress }: Props) => (
  <BusNotice
    bus="sleepingBus"
    title={t('stop_no_planning_anymore')}
    lines={[
      currentSearchDate ? describe(currentSearchDate) : undefined,
      t('stop_next_in_planning_cta_description', { date: format(nextInPlanningDate, 'dd/MM/yyyy') }),
    ]}
  >
    <Button text={t('stop_next_in_planning_cta')} onPress={onPress} />
  </BusNotice>
);
