import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { useIsPast } from '@/shared/useIsPast';
import { t } from '@/utils/translate';
import { getPastTimeString } from './dateTimeStrings';

const useStyles = createStyleSheetHook('retrievedat', ({ routeplanner: { realtimeBanner } }) => ({
  strip: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: realtimeBanner.text,
    backgroundColor: realtimeBanner.background,
  },
}));

/** In milliseconds. If the next answer comes sooner, the departures below don't move. */
const GRACE = 1000;

const Age = ({ date }: { date: Date }) => {
  const styles = useStyles();
  return (
    useIsPast(GRACE) && (
      <Text small style={styles.strip}>
        {t('realtime_banner_route_overview', { time: getPastTimeString(date) })}
      </Text>
    )
  );
};

/** Shown above departures that are no longer being refreshed: says how old they are. */
export const RetrievedAt = ({ date }: { date?: Date }) => (
  <View accessibilityLiveRegion="polite">{date && <Age date={date} />}</View>
);
