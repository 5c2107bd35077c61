import { useContext } from 'react';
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
    gap: 8,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: searchScreen.followYourRideButton.background,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)',
  },
}));

/** For who sits in a vehicle already. */
export const FollowRidePill = ({ disabled }: { disabled?: boolean }) => {
  const styles = useStyles();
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
      style={styles.pill}
    >
      <FollowRide tintColor={colors.darkBlue} style={{ width: 28, height: 28 }} />
      <Text medium style={{ color: colors.darkBlue }}>
        {t('follow_your_ride')}
      </Text>
      <ArrowRight tintColor={colors.darkBlue} style={{ width: 16, height: 16 }} />
    </SafeTouchable>
  );
};
