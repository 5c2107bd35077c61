import { useCallback, useContext, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Line, RidePassage, Stop } from '@/backend/graphqlOperations';
import { setAccessibilityFocus } from '@/device/screenReader';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { Button } from '@/shared/Button';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { AlarmDialogs } from '../alarm/AlarmDialogs';
import { bellAt, type FollowedRide } from '../alarm/alarmAt';
import { useStopAlarm } from '../alarm/useStopAlarm';
import { RideDepartureItem } from './RideDepartureItem';
import { memoised } from '@/shared/memoised';

interface Props {
  line?: Line | null;
  passages: RidePassage[];
  isRideCancelled: boolean;
  /** The index of the vehicle's next stop; -1 if unknown. */
  highlightedIndex: number;
  updateHeightAtIndex: (index: number, height: number) => void;
  /** Undefined if the traveller isn't in the vehicle. */
  followed?: FollowedRide;
  onPressStop: (stop: Stop) => void;
  onPressTimetable: (line: Line) => void;
}

const styles = StyleSheet.create({
  // Not so wide that the arrow to the next stop would cover its end in a low window.
  timetable: { width: '92%', maxWidth: 400, alignSelf: 'center', marginVertical: 16 },
});

/** The stops of a ride, and a button for the line's timetable. */
export const RidePanelContent = memoised(
  ({
    line,
    passages,
    isRideCancelled,
    highlightedIndex,
    updateHeightAtIndex,
    followed,
    onPressStop,
    onPressTimetable,
  }: Props) => {
    const { alarm, onAlertPressed, ...dialogs } = useStopAlarm({ passages, line, followed });
    const { height } = useWindowDimensions();
    const cancelledColor = useTheme().departure.realtimeStatus.cancelled.text;
    const focused = useRef<View>(null);
    const colors = useMemo(
      () => (isRideCancelled ? { backgroundColor: cancelledColor } : line?.colors),
      [isRideCancelled, cancelledColor, line?.colors],
    );

    const { screenReaderEnabled } = useContext(AccessibilityContext);
    useEffect(() => {
      if (!screenReaderEnabled) return;
      const timer = setTimeout(() => setAccessibilityFocus(focused), 100);
      return () => clearTimeout(timer);
    }, [screenReaderEnabled]);

    const openStop = useCallback(
      ({ stop }: RidePassage) => {
        if (stop) onPressStop(stop);
      },
      [onPressStop],
    );

    return (
      // Extra space, so that the last stop can also be scrolled to the top of the visible part.
      <View style={{ paddingBottom: height * 0.22 }}>
        {passages.map((passage, index) => {
          const isNext = index === highlightedIndex;
          return (
            <RideDepartureItem
              key={`${passage.stop?.id} ${passage.visitNr}`}
              ref={index === Math.max(0, highlightedIndex) ? focused : undefined}
              departure={passage}
              index={index}
              colors={colors}
              first={index === 0}
              last={index === passages.length - 1}
              highlighted={isNext && !!passage.realtime}
              isBeforeCurrentHighlight={index < highlightedIndex}
              allowArrivingStatus={isNext}
              onHeight={updateHeightAtIndex}
              onPressDeparture={openStop}
              bell={followed && bellAt(passages, index, { followed, alarm, nextIndex: highlightedIndex })}
              onAlertPressed={onAlertPressed}
            />
          );
        })}
        {followed && <AlarmDialogs {...dialogs} />}
        {line && (
          <Button
            text={t('go_to_line_timetable')}
            accessibilityLabel={t('acc_rit_dienstregeling_cta_label')}
            accessibilityHint={t('acc_rit_dienstregeling_cta_hint')}
            style={styles.timetable}
            onPress={() => {
              void logEvent('PRESS_SHOW_LINE_SCREEN');
              onPressTimetable(line);
            }}
          />
        )}
      </View>
    );
  },
);
