import { View } from 'react-native';
import type { LineChangeForStop } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { Text } from '@/shared/Text';
import { ZappelCTACard } from '@/shared/ZappelCTACard';
import { ZappelMoreInfoCard } from '@/shared/ZappelMoreInfoCard';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { ChangeList } from './changes/ChangeList';
import { ChangeScreen } from './changes/ChangeScreen';
import { alternativesFor } from './changes/alternativesFor';
import {
  ChangeStopEventContent,
  NewStopEventContent,
  RemoveStopEventContent,
} from './changes/StopEventContent';
import { LineRow } from './parts/LineRow';
import { NearbyStops } from './NearbyStops';
import { PlannerButton } from './PlannerButton';

const sides = { marginHorizontal: 16 };

const lineRow = ({ line, reasonLabel }: LineChangeForStop, isLast: boolean) =>
  line && <LineRow key={line.id} line={line} reason={getPropertyForLanguage(reasonLabel)} isLast={isLast} />;

export const ChangeStopEventScreen = ({ route, navigation }: ScreenProps<'ChangeStopEvent'>) => {
  const { event, stop } = route.params;
  const { leadsToBooking, leadsToPlanner } = alternativesFor(event);
  return (
    <ChangeScreen
      event={event}
      stop={stop}
      navigation={navigation}
      content={<ChangeStopEventContent navigateFromContent event={event} stop={stop} />}
    >
      <ChangeList
        title="change_stop_event_added_lines"
        hints={['acc_change_stop_event_show_added_lines', 'acc_change_stop_event_hide_added_lines']}
        changes={event.addedLines}
      >
        {lineRow}
      </ChangeList>
      <ChangeList
        title="change_stop_event_removed_lines"
        hints={['acc_change_stop_event_show_removed_lines', 'acc_change_stop_event_hide_removed_lines']}
        changes={event.removedLines}
      >
        {lineRow}
      </ChangeList>
      {leadsToBooking && (
        <View style={{ ...sides, marginBottom: 16 }}>
          <ZappelCTACard />
          <ZappelMoreInfoCard />
        </View>
      )}
      {leadsToPlanner && <PlannerButton style={sides} />}
    </ChangeScreen>
  );
};

export const NewStopEventScreen = ({ route, navigation }: ScreenProps<'NewStopEvent'>) => {
  const { event, stop } = route.params;
  const lines = event.addedLines ?? [];
  return (
    <ChangeScreen
      event={event}
      stop={stop}
      navigation={navigation}
      content={<NewStopEventContent event={event} />}
    >
      <ChangeList
        title="new_stop_event_added_lines"
        hints={['acc_new_stop_event_show_added_lines', 'acc_new_stop_event_hide_added_lines']}
        changes={lines}
      >
        {lineRow}
      </ChangeList>
      {lines.some(({ line }) => line?.isFlex) && <ZappelCTACard style={{ ...sides, marginBottom: 16 }} />}
      {lines.some(({ line }) => !line?.isFlex) && <PlannerButton style={sides} />}
    </ChangeScreen>
  );
};

export const RemoveStopEventScreen = ({ route, navigation }: ScreenProps<'RemoveStopEvent'>) => {
  const { event, stop } = route.params;
  return (
    <ChangeScreen
      event={event}
      stop={stop}
      navigation={navigation}
      content={<RemoveStopEventContent event={event} />}
    >
      <View style={{ ...sides, gap: 12 }}>
        <Text bold accessibilityRole="header">
          {t('remove_stop_event_nearby_stops')}
        </Text>
        <NearbyStops stop={stop} date={event.timestamp} />
        <PlannerButton />
      </View>
    </ChangeScreen>
  );
};
