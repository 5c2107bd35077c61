import { Dimensions } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { LinePassage, LineTimetableCell } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Moon } from '@/shared/icons';
import { Text } from '@/shared/Text';
import type { ThemePath } from '@/shared/theme';
import { getPropertyForLanguage } from '@/utils/translate';
import { CellBox } from './CellBox';
import { deviationOf, isPassage, stateOf, type PassageState } from './passages';

interface Props {
  cell: LineTimetableCell;
  isGone: boolean;
  onPress: (passage: LinePassage) => void;
}

const useStyles = createStyleSheetHook('timetablecell', ({ lineScreen, departure }) => {
  const { fontScale } = Dimensions.get('window');
  const midnight = lineScreen.midnightCell.background;
  return {
    box: {
      width: 80 * fontScale,
      height: 38 * fontScale,
      marginLeft: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: 8,
      borderColor: lineScreen.departure.border,
      backgroundColor: lineScreen.departure.background,
    },
    // What has gone steps back, so that the eye falls on the present.
    gone: { borderColor: lineScreen.background, backgroundColor: lineScreen.background },
    cancelled: { borderColor: departure.realtimeStatus.cancelled.text },
    // The vehicle runs but leaves this stop out.
    notServed: {
      borderStyle: 'dashed',
      borderColor: departure.realtimeStatus.cancelled.text,
      backgroundColor: lineScreen.background,
    },
    midnight: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 25 * fontScale,
      marginLeft: 24,
      paddingHorizontal: 2,
      borderWidth: 2,
      borderRadius: 8,
      borderColor: midnight,
      backgroundColor: midnight,
    },
    figures: { fontVariant: ['tabular-nums'] },
  };
});

const deviationColors: Partial<Record<PassageState, ThemePath>> = {
  early: 'departure.realtimeLabel.early.text',
  late: 'departure.realtimeLabel.late.text',
  onTime: 'departure.realtimeLabel.default.text',
};

const Passage = ({ passage, isGone, onPress }: Omit<Props, 'cell'> & { passage: LinePassage }) => {
  const styles = useStyles();
  const state = stateOf(passage, isGone);
  const deviation = deviationOf(passage, state);
  const isSkipped = state === 'cancelled' || state === 'notServed';
  return (
    <CellBox
      onPress={() => onPress(passage)}
      style={[styles.box, state in styles && styles[state as 'gone' | 'cancelled' | 'notServed']]}
    >
      {isSkipped ? (
        <Text large bold strike color="departure.realtimeStatus.cancelled.text" style={styles.figures}>
          {passage.departureText}
        </Text>
      ) : (
        <Text
          large
          medium
          color={isGone ? 'font.subtileColor' : undefined}
          numberOfLines={1}
          style={styles.figures}
        >
          {passage.departureText}
          {!!deviation && (
            <Text mini={deviation.length > 2} small medium color={deviationColors[state]}>
              {` ${deviation}`}
            </Text>
          )}
        </Text>
      )}
    </CellBox>
  );
};

/** What one ride does at one stop. */
export const TimetableCell = ({ cell, isGone, onPress }: Props) => {
  const styles = useStyles();
  const { text } = useTheme().lineScreen.midnightCell;
  if (isPassage(cell)) return <Passage passage={cell} isGone={isGone} onPress={onPress} />;
  const label = getPropertyForLanguage(cell.label);
  return cell.__typename === 'LineTimetableMidnightSeparator' ? (
    <CellBox style={styles.midnight}>
      <Moon small tintColor={text} />
      <Text small medium color="lineScreen.midnightCell.text">
        {label}
      </Text>
    </CellBox>
  ) : (
    <CellBox style={styles.box}>
      <Text large medium color={isGone ? 'font.subtileColor' : undefined}>
        {label}
      </Text>
    </CellBox>
  );
};
