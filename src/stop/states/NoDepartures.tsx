import { StyleSheet } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import type { Visualisation } from '@/signs/dateTimeStrings';
import { BusNotice } from '@/shared/BusNotice';
import { ZappelCTACard } from '@/shared/ZappelCTACard';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { NoServiceState } from './NoServiceState';
import { StopLastInPlanningState } from './StopLastInPlanningState';
import { StopNextInPlanningState } from './StopNextInPlanningState';
import { StopRedirectedState } from './StopRedirectedState';
import { StopRemovedState } from './StopRemovedState';

interface Props {
  stop?: Stop | null;
  /** The server doesn't know the stop's number. */
  isUnknown: boolean;
  date: Date;
  mode: Visualisation;
  onChooseDate: (date: Date) => void;
  onOpenNewStop: () => void;
}

const styles = StyleSheet.create({
  card: { margin: 4 },
  text: { textAlign: 'center', padding: 24 },
});

/** Explains why there are no departures, and suggests what to do. */
export const NoDepartures = ({ stop, isUnknown, date, mode, onChooseDate, onOpenNewStop }: Props) => {
  if (isUnknown) {
    return <BusNotice bus="puzzledBus" title={t('oops')} lines={[t('stop_removed_state_description')]} />;
  }
  if (stop?.redirectId) return <StopRedirectedState stop={stop} onOpenNewStop={onOpenNewStop} />;
  if (stop?.isRemoved) return <StopRemovedState stop={stop} date={date} />;
  if (stop?.isFlexOnly) return <ZappelCTACard style={styles.card} />;
  if (stop?.isKelboOnly) return <Text style={styles.text}>{t('only_kelbo')}</Text>;
  const next = stop?.nextInPlanning && new Date(stop.nextInPlanning);
  if (next && date < next) {
    return (
      <StopNextInPlanningState
        currentSearchDate={date}
        nextInPlanningDate={next}
        onPress={() => onChooseDate(next)}
      />
    );
  }
  const last = stop?.lastInPlanning && new Date(stop.lastInPlanning);
  if (last && last < date) return <StopLastInPlanningState lastInPlanningDate={last} />;
  return <NoServiceState date={date} mode={mode} />;
};
