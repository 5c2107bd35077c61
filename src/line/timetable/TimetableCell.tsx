import { Dimensions, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { LinePassage, LineTimetableCell } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Moon } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage } from '@/utils/translate';
import { useCellStyles } from './cellStyles';
import { PassageBox } from './PassageBox';
import { deviationOf, isPassage, stateOf } from './passages';

interface Props {
  cell: LineTimetableCell;
  isGone: boolean;
  isEntry: boolean;
  openRide: (passage: LinePassage) => void;
}

const useStyles = createStyleSheetHook('timetablemidnight', ({ lineScreen: { midnightCell } }) => ({
  midnight: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 25 * Dimensions.get('window').fontScale,
    marginLeft: 24,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: midnightCell.background,
  },
}));

const Midnight = ({ label }: { label: string }) => {
  const { text } = useTheme().lineScreen.midnightCell;
  return (
    <View style={useStyles().midnight}>
      <Moon small tintColor={text} />
      <Text small medium color="lineScreen.midnightCell.text">
        {label}
      </Text>
    </View>
  );
};

/** One ride at one stop. */
export const TimetableCell = ({ cell, isGone, isEntry, openRide }: Props) => {
  const styles = useCellStyles();
  if (isPassage(cell)) {
    const state = stateOf(cell, isGone);
    return (
      <PassageBox
        look={styles[state]}
        time={cell.departureText ?? ''}
        deviation={deviationOf(cell, state)}
        isEntry={isEntry}
        onPress={() => openRide(cell)}
      />
    );
  }
  const label = getPropertyForLanguage(cell.label) ?? '';
  if (cell.__typename === 'LineTimetableMidnightSeparator') return <Midnight label={label} />;
  const { box, time } = styles[isGone ? 'gone' : 'planned'];
  return (
    <View style={box}>
      <Text style={time}>{label}</Text>
    </View>
  );
};
