import { useContext, useState } from 'react';
import { Dimensions, View, type LayoutChangeEvent } from 'react-native';
import type { Line, Stop } from '@/backend/graphqlOperations';
import { PANEL } from '@/map/edgesBesidePanel';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { accessibilityProps, asHeading } from '@/shared/accessibilityProps';
import { ChevronDown, ChevronUp } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { Text } from '@/shared/Text';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { calculateBoxes } from './calculateBoxes';
import { LineBoxRow } from './LineBoxRow';
import { AccessibilityIcons } from './AccessibilityIcons';
import { Badge } from './Badge';
import { useValidBadges } from './badges';
import { getNumberAndDescription } from './getStopDescription';
import { SpokenStopBar } from './stopBar/SpokenStopBar';
import { BAR_PADDING, barStyles as styles } from './stopBar/barStyles';
import { useIsTextTruncated } from './stopBar/useIsTextTruncated';
import { SAMPLE_STOP } from './sampleStop';
import { StopIcon } from './StopIcon';

interface Props {
  stopId: string;
  title?: string | null;
  /** Undefined while it loads. */
  stop?: Stop | null;
  onLinePressed: (line: Line) => void;
  /** With a screen reader all lines are one button, which calls this. */
  onOpenAllLines: (lines: Line[]) => void;
  addTopPadding?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const ALL_BOXES = 500;

/** A stop's name, destinations and lines. Can be expanded if they don't fit. */
export const StopBar = memoised(
  ({ stopId, title, stop, onLinePressed, onOpenAllLines, addTopPadding = true, onLayout }: Props) => {
    const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
    const { screenReaderEnabled } = useContext(AccessibilityContext);
    const badges = useValidBadges(stop?.badges, 'STOP');
    const [isExpanded, setExpanded] = useState(false);
    // An estimate, which is usually right and saves a second layout. Too many badges would wrap and move the content.
    const [width, setWidth] = useState(
      () => Math.min(Dimensions.get('window').width, PANEL) - 2 * BAR_PADDING,
    );
    const { canExpand, measure } = useIsTextTruncated({ numberOfLine: 2 });

    const bar = { onLayout, style: [styles.bar, addTopPadding && styles.withTop] };
    // The number is the title of a stop whose name isn't known.
    const description = title === stopId ? '' : getNumberAndDescription(stopId, stop, language);
    if (screenReaderEnabled) {
      return (
        <View {...bar}>
          <SpokenStopBar
            title={title}
            stop={stop}
            description={description}
            badges={badges}
            onOpenAllLines={onOpenAllLines}
          />
        </View>
      );
    }

    const boxes = calculateBoxes(width);
    const hidesLines = (stop?.lines?.length ?? 0) > boxes + 1;
    const canToggle = canExpand || hidesLines;
    const toggle = () => setExpanded(!isExpanded);
    const Chevron = isExpanded ? ChevronUp : ChevronDown;
    const Top = canToggle ? SafeTouchable : View;
    const button = canToggle && {
      ...accessibilityProps({ accessibilityState: { expanded: isExpanded } }),
      accessibilityRole: 'button' as const,
      disableTimeInMs: 0,
      onPress: toggle,
    };
    return (
      <View {...bar}>
        {/* Inside a button, a heading would be lost. */}
        <View {...(canToggle && { ...asHeading(2), 'aria-label': title ?? undefined })}>
          <Top
            {...button}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={styles.top}
          >
            <View style={styles.title}>
              <StopIcon large stop={stop ?? SAMPLE_STOP} />
              {title ? (
                <Text large bold accessibilityRole={canToggle ? undefined : 'header'} style={styles.name}>
                  {title}
                </Text>
              ) : (
                <View style={styles.name}>
                  <SkeletonPlaceholder>
                    <View style={styles.unknownName} />
                  </SkeletonPlaceholder>
                </View>
              )}
              <AccessibilityIcons accessible accessibilityOptions={stop?.accessibility} />
              {canToggle && <Chevron large />}
            </View>
            {/* The key remounts the text when it changes, so that it is measured again. */}
            <Text
              key={description}
              light
              numberOfLines={isExpanded ? undefined : 2}
              fixedLines
              {...(!isExpanded && measure)}
            >
              {description}
            </Text>
            {badges.map(badge => (
              <Badge key={badge.label?.nl} accessible={false} badge={badge} />
            ))}
          </Top>
        </View>
        {stop ? (
          <LineBoxRow
            linesClickable
            lines={stop.lines}
            boxLimit={isExpanded ? ALL_BOXES : boxes}
            onPressMoreLines={toggle}
            onLinePressed={onLinePressed}
            onFlexLinePressed={onLinePressed}
          />
        ) : (
          // Reserves the space of the lines, so that the content below doesn't move when they are loaded.
          <View style={styles.lines} />
        )}
      </View>
    );
  },
);
