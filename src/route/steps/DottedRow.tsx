import type { ReactNode } from 'react';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ArrowRight, type Icon } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { HORIZONTAL_STEP_MARGIN, TimelineContainer } from '../timeline/Timeline';
import { TimelineDots } from '../timeline/TimelineDots';
import { useTravelTint } from '../icons/travelIcons';
import { Spoken } from './Spoken';

interface Props {
  icon: Icon;
  children: ReactNode;
  accessibilityLabel: string;
  accessibilityHint?: string;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
}

const useStyles = createStyleSheetHook('dottedrow', () => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: HORIZONTAL_STEP_MARGIN,
  },
  dots: { flex: 1 },
  picture: { width: 16, height: 16, marginRight: 8 },
  words: { flex: 1, paddingVertical: 8 },
}));

/** A step between two rides, such as a walk. */
export const DottedRow = ({
  icon: Picture,
  children,
  accessibilityLabel,
  accessibilityHint,
  onPress,
}: Props) => {
  const styles = useStyles();
  return (
    <Spoken
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={styles.row}
      onPress={onPress}
    >
      <TimelineContainer>
        <TimelineDots style={styles.dots} />
      </TimelineContainer>
      <Picture tintColor={useTravelTint()} style={styles.picture} />
      <Text light maxFontSizeMultiplier={1.75} style={styles.words}>
        {children}
      </Text>
      {onPress && <ArrowRight large />}
    </Spoken>
  );
};
