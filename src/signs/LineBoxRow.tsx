import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';
import { BADGE_GAP, calculateBoxes } from './calculateBoxes';
import { LineBox } from './LineBox';
import { FlexZones } from './lineBox/FlexZones';
import { RowBadge } from './lineBox/RowBadge';
import { rowLabel } from './lineBox/rowLabel';
import { useGenerateSampleLine } from './sampleLines';
import { useSplitAndSortLines } from './useSplitAndSortLines';

interface Props {
  lines?: Line[] | null;
  style?: StyleProp<ViewStyle>;
  /** Maximum number of badges; by default as many as fit. */
  boxLimit?: number;
  showAll?: boolean;
  linesClickable?: boolean;
  /** Only used with `linesClickable`, like the next two. */
  onLinePressed?: (line: Line) => void;
  onFlexLinePressed?: (line: Line) => void;
  onPressMoreLines?: () => void;
  /** Makes the row a single element for screen readers. */
  accessible?: boolean;
  /** Makes the whole row a button that opens the list of all lines. */
  pressToOpenAllLines?: boolean;
  onOpenAllLines?: (lines: Line[]) => void;
  accessibilityHint?: string;
  /** How many lines a screen reader reads. */
  accessibilityMaxLines?: number;
}

const LIMIT_BEFORE_LAYOUT = 10;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: BADGE_GAP },
});

export const LineBoxRow = ({ lines, ...props }: Props) => lines && <Row lines={lines} {...props} />;

const Row = ({
  lines,
  style,
  boxLimit,
  showAll = false,
  linesClickable = false,
  onLinePressed,
  onFlexLinePressed,
  onPressMoreLines,
  accessible = false,
  pressToOpenAllLines = false,
  onOpenAllLines,
  accessibilityHint,
  accessibilityMaxLines,
}: Props & { lines: Line[] }) => {
  const splitAndSort = useSplitAndSortLines();
  const generateSampleLine = useGenerateSampleLine();
  const [fittingBoxes, setFittingBoxes] = useState(0);
  const [isChoosingZone, setChoosingZone] = useState(false);

  const limit = showAll ? lines.length : boxLimit || fittingBoxes || LIMIT_BEFORE_LAYOUT;
  const split = splitAndSort(lines, limit);
  const { linesSummary, linesExpanded, flexLines } = split;

  const pressLine = (line: Line) => {
    if (!line.isFlex) onLinePressed?.(line);
    else if (flexLines.length > 1) setChoosingZone(true);
    else onFlexLinePressed?.(line);
  };

  const openAllLines = () => {
    const shown = new Set([...linesSummary, ...linesExpanded].map(line => line.id));
    const hiddenFlexLines = flexLines.filter(line => !shown.has(line.id));
    onOpenAllLines?.([...linesSummary, ...linesExpanded, ...hiddenFlexLines]);
  };

  const container = {
    accessible,
    accessibilityHint,
    accessibilityLabel: rowLabel(lines, split, accessibilityMaxLines),
    // Only a larger width counts, so that no badges disappear while the row is being animated.
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const boxes = calculateBoxes(nativeEvent.layout.width);
      setFittingBoxes(widest => Math.max(widest, boxes));
    },
    style: [styles.row, style],
  };

  const badges = (
    <>
      {linesSummary.map(line => (
        <RowBadge
          key={line.id}
          label={`${t('line')} ${line.numberPublic}`}
          onPress={linesClickable ? () => pressLine(line) : undefined}
        >
          <LineBox line={line} showState={false} />
        </RowBadge>
      ))}
      {linesExpanded.length > 0 && (
        <RowBadge
          label={`+${linesExpanded.length} ${t('acc_stop_card_lines')}`}
          onPress={linesClickable ? () => onPressMoreLines?.() : undefined}
        >
          <LineBox line={generateSampleLine(`+${linesExpanded.length}`)} showState={false} />
        </RowBadge>
      )}
      {linesClickable && flexLines.length > 1 && (
        <FlexZones
          lines={flexLines}
          visible={isChoosingZone}
          onClose={() => setChoosingZone(false)}
          onChoose={onFlexLinePressed}
        />
      )}
    </>
  );

  return pressToOpenAllLines ? (
    <SafeTouchable {...container} accessibilityRole="button" onPress={openAllLines}>
      {badges}
    </SafeTouchable>
  ) : (
    <View role="group" {...container}>
      {badges}
    </View>
  );
};
