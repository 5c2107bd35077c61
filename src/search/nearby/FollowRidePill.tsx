import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { FollowYourRideContext } from '@/follow-your-ride/FollowYourRideContext';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ArrowRight } from '@/shared/icons';
import { FollowRide } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

const useStyles = createStyleSheetHook('followridepill', ({ searchScreen }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: searchScreen.followYourRideButton.background,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)',
  },
  round: { paddingHorizontal: 8 },
  words: { flexShrink: 1, color: colors.darkBlue },
}));

/** In points. In a narrower window, as in a browser zoomed to 200 percent, the text would cover the map. */
const MIN_WIDTH = 280;

/** For travellers who are already in a vehicle: follow its ride. */
export const FollowRidePill = ({ disabled }: { disabled?: boolean }) => {
  const styles = useStyles();
  const hasWords = useWindowDimensions().width >= MIN_WIDTH;
  const { onGoToScanVehiclesScreen } = useContext(FollowYourRideContext);
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('follow_your_ride')}
      disabled={disabled}
      onPress={() => {
        void logEvent('PRESS_FOLLOWYOURRIDE_VIA_SEARCH');
        onGoToScanVehiclesScreen('modal');
      }}
      style={[styles.pill, !hasWords && styles.round]}
    >
      <FollowRide tintColor={colors.darkBlue} style={{ width: 28, height: 28 }} />
      {hasWords && (
        <>
          <Text medium style={styles.words}>
            {t('follow_your_ride')}
          </Text>
          <ArrowRight tintColor={colors.darkBlue} style={{ width: 16, height: 16 }} />
        </>
      )}
    </SafeTouchable>
  );
};
