import type { ReactNode } from 'react';
import { View } from 'react-native';
import { asCard } from '@/shared/asCard';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import type { Icon } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import {
  HORIZONTAL_STEP_MARGIN,
  TIMELINE_OFFSET,
  TimelineContainer,
  TimelineLine,
} from '../timeline/Timeline';

export const useStepStyles = createStyleSheetHook('routestep', ({ route }) => ({
  margin: { paddingHorizontal: HORIZONTAL_STEP_MARGIN },
  apart: { paddingVertical: 8 },
  card: { borderRadius: 8, backgroundColor: route.panel.step.background },
  row: { flexDirection: 'row' },
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingRight: 12,
  },
  words: { flex: 1 },
  plate: {
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: route.panel.operatorBackground,
  },
  place: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingTop: 8,
    paddingBottom: 12,
    paddingRight: 12,
  },
  labelRow: { height: 28, justifyContent: 'center' },
  separator: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: route.panel.step.label.seperator,
  },
  labelTimeline: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  label: {
    height: 28,
    marginLeft: TIMELINE_OFFSET - HORIZONTAL_STEP_MARGIN,
    // Aligned with the texts of the other rows.
    paddingLeft: 24,
    paddingRight: 12,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  picture: { width: 16, height: 16 },
}));

interface CardProps {
  /** Keeps a distance from its neighbours, if no timeline connects them. */
  apart?: boolean;
  children: ReactNode;
}

/** The background of a ride. */
export const StepCard = ({ apart, children }: CardProps) => {
  const styles = useStepStyles();
  return (
    <View style={[styles.margin, apart && styles.apart]}>
      <View {...asCard} style={styles.card}>
        {children}
      </View>
    </View>
  );
};

interface LabelProps {
  icon: Icon;
  label: string;
  timelineColor: string;
  backgroundColor?: string | null;
}

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The type of vehicle, as a tab at the timeline. Its background comes with the route and is pale in both themes. */
export const TransportLabel = ({ icon: Picture, label, timelineColor, backgroundColor }: LabelProps) => {
  const styles = useStepStyles();
  return (
    <View style={styles.labelRow} aria-hidden>
      <View style={styles.separator} />
      <View style={[styles.label, { backgroundColor: backgroundColor ?? undefined }]}>
        <Picture tintColor={colors.darkBlue} style={styles.picture} />
        <Text darkBlue small medium maxFontSizeMultiplier={1.25}>
          {capitalised(label)}
        </Text>
      </View>
      <View style={[styles.labelTimeline, styles.row]}>
        <TimelineContainer>
          <TimelineLine lineColor={timelineColor} />
        </TimelineContainer>
      </View>
    </View>
  );
};
