import { useContext } from 'react';
import { View } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Storing } from '@/shared/moreIcons';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { AccessibilityIcons } from '@/signs/AccessibilityIcons';
import { Badge } from '@/signs/Badge';
import { t } from '@/utils/translate';
import { TimelineContainer, TimelineLine } from '../timeline/Timeline';
import { TimelineCircle } from '../timeline/TimelineCircle';
import { RealtimeStopText } from './RealtimeStopText';
import { Spoken } from './Spoken';
import { useStepStyles } from './StepCard';
import type { GenericStepStop, StopKind } from './stops';

interface Props {
  stop: GenericStepStop;
  kind: StopKind;
  position: 'start' | 'end';
  timelineColor: string;
  /** The traveller is nearest to this stop. */
  isClosest: boolean;
  showBell?: boolean;
  onPress?: (stop: GenericStepStop) => void;
}

const useStyles = createStyleSheetHook('routestoprow', () => ({
  end: { marginBottom: 8 },
  served: { height: 12 },
  unserved: { height: 8 },
  storing: { width: 20, height: 20 },
  details: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  name: { ...fillsRow, gap: 4 },
}));

/** The departure or arrival stop of a ride. */
export const StopRow = ({ stop, kind, position, timelineColor, isClosest, showBell, onPress }: Props) => {
  const styles = useStyles();
  const shared = useStepStyles();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { id, label, isServed, badges, accessibilityIcons } = stop;
  const isEnd = position === 'end';

  return (
    <View style={[shared.row, isEnd && styles.end]}>
      <TimelineContainer>
        <TimelineLine noFlex lineColor={timelineColor} style={isServed ? styles.served : styles.unserved} />
        {isServed ? (
          <TimelineCircle circleColor={timelineColor} active={isClosest} showBell={showBell} />
        ) : (
          <Storing style={styles.storing} />
        )}
        <TimelineLine lineColor={timelineColor} roundBottom={isEnd} />
      </TimelineContainer>
      <Spoken
        accessibilityLabel={stop.accessibilityLabel}
        accessibilityHint={stop.accessibilityHint}
        style={shared.place}
        onPress={onPress && (() => onPress(stop))}
      >
        <View style={styles.name}>
          <Text bold strike={!isServed}>
            {t(kind)} {label}
          </Text>
          {(id || !!accessibilityIcons?.length) && (
            <View style={styles.details}>
              {id && (
                <Text small light color="font.subtileColor">
                  {id}
                </Text>
              )}
              <AccessibilityIcons
                accessibilityOptions={accessibilityIcons}
                showTooltipOnTap={!screenReaderEnabled}
              />
            </View>
          )}
          {!!badges?.length && (
            <View style={styles.details}>
              {badges.map((badge, index) => (
                <Badge key={index} badge={badge} accessible={false} />
              ))}
            </View>
          )}
        </View>
        <RealtimeStopText step={stop} />
      </Spoken>
    </View>
  );
};
