import { ScrollView } from 'react-native';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { format, isTodayInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { column, Notice } from './Notice';

const writeDay = (date: Date | string) => format(date, 'dd/MM/yyyy');

const noServiceOn = (date: Date) =>
  isTodayInBelgium(date)
    ? t('no_planning_search_date_description_today')
    : t('no_planning_search_date_description_date', { date: writeDay(date), time: format(date, 'HH:mm') });

export const NoServiceState = ({ date }: { date: Date }) => (
  <Notice picture="sleepingBus" title={t('no_planning_anymore')} texts={[noServiceOn(date)]} />
);

interface NextProps {
  currentSearchDate?: Date;
  nextInPlanningDate: string;
  onPress: () => void;
}

export const LineNextInPlanningState = ({ currentSearchDate, nextInPlanningDate, onPress }: NextProps) => (
  <Notice
    picture="sleepingBus"
    title={t('no_planning_anymore')}
    texts={[
      ...(currentSearchDate ? [noServiceOn(currentSearchDate)] : []),
      t('next_in_planning_cta_description', { date: writeDay(nextInPlanningDate) }),
    ]}
  >
    <Button text={t('next_in_planning_line_cta')} onPress={onPress} style={{ alignSelf: 'stretch' }} />
  </Notice>
);

export const LineLastInPlanningState = ({ lastInPlanningDate }: { lastInPlanningDate: string }) => (
  <Notice
    picture="puzzledBus"
    title={t('planning_not_known_yet')}
    texts={[
      t('last_in_planning_description', { date: writeDay(lastInPlanningDate) }),
      t('last_in_planning_cta'),
    ]}
  />
);

export const LineErrorState = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <ScrollView contentContainerStyle={{ ...column, gap: 16, padding: 16 }}>
    <Text style={{ textAlign: 'center' }}>{t('line_timetable_error')}</Text>
    <Button text={t('try_again')} onPress={onTryAgain} />
  </ScrollView>
);
