import { BusNotice } from '@/shared/BusNotice';
import { format, type Moment } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

/** The timetable for the chosen day isn't available yet. */
export const StopLastInPlanningState = ({ lastInPlanningDate }: { lastInPlanningDate: Moment }) => (
  <BusNotice
    bus="puzzledBus"
    title={t('stop_planning_not_known_yet')}
    lines={[
      t('stop_last_in_planning_description', { date: format(lastInPlanningDate, 'dd/MM/yyyy') }),
      t('stop_last_in_planning_cta'),
    ]}
  />
);
