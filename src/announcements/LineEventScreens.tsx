import { View } from 'react-native';
import type { StopChangeForLine } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { ZappelCTACard } from '@/shared/ZappelCTACard';
import { getPropertyForLanguage } from '@/utils/translate';
import { ChangeList } from './changes/ChangeList';
import { ChangeScreen } from './changes/ChangeScreen';
import {
  ChangeLineEventContent,
  NewLineEventContent,
  RemoveLineEventContent,
} from './changes/LineEventContent';
import { OtherLines } from './OtherLines';
import { PlannerButton } from './PlannerButton';
import { StopRow } from './parts/StopRow';

const sides = { marginHorizontal: 16 };

const stopRow = ({ stop, reasonLabel }: StopChangeForLine, isLast: boolean) =>
  stop && (
    <StopRow
      key={stop.id}
      stop={stop}
      showFavorite={false}
      reason={getPropertyForLanguage(reasonLabel)}
      edge={isLast ? 'round' : 'separator'}
    />
  );

export const ChangeLineEventScreen = ({ route, navigation }: ScreenProps<'ChangeLineEvent'>) => {
  const { event, line } = route.params;
  return (
    <ChangeScreen
      event={event}
      line={line}
      navigation={navigation}
      content={<ChangeLineEventContent navigateFromContent event={event} line={line} />}
    >
      <ChangeList
        title="change_line_event_added_stops"
        hints={['acc_change_line_event_show_added_stops', 'acc_change_line_event_hide_added_stops']}
        changes={event.addedStops}
      >
        {stopRow}
      </ChangeList>
      <ChangeList
        title="change_line_event_removed_stops"
        hints={['acc_change_line_event_show_removed_stops', 'acc_change_line_event_hide_removed_stops']}
        changes={event.removedStops}
      >
        {stopRow}
      </ChangeList>
      <PlannerButton style={sides} />
    </ChangeScreen>
  );
};

export const NewLineEventScreen = ({ route, navigation }: ScreenProps<'NewLineEvent'>) => {
  const { event, line } = route.params;
  return (
    <ChangeScreen
      event={event}
      line={line}
      navigation={navigation}
      content={<NewLineEventContent navigateFromContent event={event} line={line} />}
    >
      {line.isFlex ? <ZappelCTACard style={sides} /> : <PlannerButton style={sides} />}
    </ChangeScreen>
  );
};

export const RemoveLineEventScreen = ({ route, navigation }: ScreenProps<'RemoveLineEvent'>) => {
  const { event, line } = route.params;
  return (
    <ChangeScreen
      event={event}
      line={line}
      navigation={navigation}
      content={<RemoveLineEventContent event={event} line={line} />}
    >
      <View style={{ ...sides, gap: 16 }}>
        <OtherLines line={line} date={event.timestamp} />
        <PlannerButton />
      </View>
    </ChangeScreen>
  );
};
