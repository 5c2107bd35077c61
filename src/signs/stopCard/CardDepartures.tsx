import { Platform, useWindowDimensions, View } from 'react-native';
import type { StopPassage } from '@/backend/graphqlOperations';
import { LineBox } from '../LineBox';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { MinuteDisplay } from '../MinuteDisplay';
import { PassagesSkeleton } from '../PassagesSkeleton';
import { useStopCardPassageLayout } from './useStopCardPassageLayout';

interface Props {
  /** Undefined until they are known. */
  passages?: StopPassage[];
  inCarousel: boolean;
}

const useStyles = createStyleSheetHook('carddepartures', ({ stopCard }) => {
  const box = {
    flexGrow: 1,
    flexBasis: 0,
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: stopCard.passageBackground,
  } as const;
  return {
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
    none: { marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: stopCard.passageBackground },
    horizontal: { ...box, flexDirection: 'row', alignItems: 'center' },
    vertical: { ...box, alignItems: 'center' },
    filler: { flexGrow: 1, flexBasis: 0, paddingHorizontal: 8 },
    wide: { alignSelf: 'stretch', justifyContent: 'center' },
  };
});

const PLACES = 3;
/** In points, enough for "21:50". With large fonts the departures wrap to the next line. */
const MIN_WIDTH = 72;
/** The height of the departures is reserved, so that the list doesn't move when they are loaded. */
const heights = { horizontal: 42, vertical: 70 };

/** The next three departures, side by side. */
export const CardDepartures = ({ passages, inCarousel }: Props) => {
  const styles = useStyles();
  const layout = useStopCardPassageLayout(inCarousel);
  const { fontScale } = useWindowDimensions();
  const minWidth = Platform.OS === 'web' ? ('min-content' as 'auto') : MIN_WIDTH * fontScale;
  if (!passages) return <PassagesSkeleton style={{ minHeight: heights[layout], justifyContent: 'center' }} />;
  if (!passages.length) {
    return (
      <View style={styles.none}>
        <Text small>{t('no_planning_anymore_today')}</Text>
      </View>
    );
  }
  const fillers = Array.from({ length: PLACES - passages.length }, (_, index) => index);
  return (
    <View style={styles.row}>
      {passages.map(departure => (
        <View
          key={`${departure.rideId} ${departure.planned?.departure}`}
          style={[styles[layout], { minWidth }]}
        >
          {departure.line && (
            <LineBox
              line={departure.line}
              accessible={false}
              showFavorite={false}
              showState={false}
              style={layout === 'vertical' && styles.wide}
            />
          )}
          <MinuteDisplay showInWidget departure={departure} />
        </View>
      ))}
      {fillers.map(index => (
        <View key={index} style={styles.filler} />
      ))}
    </View>
  );
};
