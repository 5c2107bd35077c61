import { ScrollView } from 'react-native';
import { BusNotice, type BusNoticeProps } from '@/shared/BusNotice';
import { Button } from '@/shared/Button';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { format, isTodayInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

/** Shown instead of an empty timetable. */
const Notice = (props: BusNoticeProps) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
    <BusNotice {...props} />
  </ScrollView>
);

const writeDay = (date: Date | string) => format(date, 'dd/MM/yyyy');

const noServiceOn = (date: Date) =>
  isTodayInBelgium(date)
    ? t('no_planning_search_date_description_today')
    : t('no_planning_search_date_description_date', { date: writeDay(date), time: format(date, 'HH:mm') });

export const NoServiceState = ({ date }: { date: Date }) => (
  <Notice bus="sleepingBus" title={t('no_planning_anymore')} lines={[noServiceOn(date)]} />
);

interface NextProps {
  currentSearchDate?: Date;
  nextInPlanningDate: string;
  onPress: () => void;
}

export const LineNextInPlanningState = ({ currentSearchDate, nextInPlanningDate, onPress }: NextProps) => (
  <Notice
    bus="sleepingBus"
    title={t('no_planning_anymore')}
    lines={[
      currentSearchDate && noServiceOn(currentSearchDate),
      t('next_in_planning_cta_description', { date: writeDay(nextInPlanningDate) }),
    ]}
  >
    <Button text={t('next_in_planning_line_cta')} onPress={onPress} style={{ alignSelf: 'stretch' }} />
  </Notice>
);

export const LineLastInPlanningState = ({ lastInPlanningDate }: { lastInPlanningDate: string }) => (
  <Notice
    bus="puzzledBus"
    title={t('planning_not_known_yet')}
    lines={[
      t('last_in_planning_description', { date: writeDay(lastInPlanningDate) }),
      t('last_in_planning_cta'),
    ]}
  />
);

export const LineErrorState = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <ScrollView contentContainerStyle={{ ...columnWith(16), gap: 16, padding: 16 }}>
    <Text style={{ textAlign: 'center' }}>{t('line_timetable_error')}</Text>
    <Button text={t('try_again')} onPress={onTryAgain} />
  </ScrollView>
);
