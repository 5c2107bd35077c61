import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import { Alert } from '@/shared/Alert';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { NoRealtime } from '@/shared/icons';
import { NoGPS } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import type { BannerType } from '../useLiveRide';

interface Props {
  type: BannerType | 'no-tracking';
  line?: Line | null;
  style?: StyleProp<ViewStyle>;
}

const useStyles = createStyleSheetHook('trackingnotice', ({ departure: { realtimeStatus } }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: realtimeStatus.noTracking.background,
  },
  text: { flexShrink: 1, color: realtimeStatus.noTracking.text },
}));

const wordsFor = (type: Props['type'], isTram: boolean) => {
  switch (type) {
    case 'no-tracking':
      return {
        banner: t('no_tracking_info_ride_screen'),
        title: t('no_tracking_info_dialog_title'),
        description: t('no_tracking_info_dialog_description'),
        close: t('no_tracking_info_dialog_close'),
      };
    case 'ride-not-started':
      return {
        banner: t(isTram ? 'ride_not_started_ride_screen_tram' : 'ride_not_started_ride_screen_bus'),
        title: t('ride_not_started_dialog_title'),
        description: t(
          isTram ? 'ride_not_started_dialog_description_tram' : 'ride_not_started_dialog_description_bus',
        ),
        close: t('ride_not_started_dialog_close'),
      };
    default:
      return {
        banner: t(isTram ? 'no_vehicle_location_ride_screen_tram' : 'no_vehicle_location_ride_screen_bus'),
        title: t('no_vehicle_location_dialog_title'),
        description: t(
          isTram
            ? 'no_vehicle_location_dialog_description_tram'
            : 'no_vehicle_location_dialog_description_bus',
        ),
        close: t('no_vehicle_location_dialog_close'),
      };
  }
};

/** Says that the vehicle can't be tracked; a press explains why. */
export const TrackingNotice = ({ type, line, style }: Props) => {
  const styles = useStyles();
  const [isExplained, setExplained] = useState(false);
  const { banner, title, description, close } = wordsFor(type, line?.travelType === 'tram');
  const Icon = type === 'no-tracking' ? NoRealtime : NoGPS;
  return (
    <>
      <SafeTouchable
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => setExplained(true)}
        style={[styles.banner, style]}
      >
        <Icon small />
        <Text small medium maxFontSizeMultiplier={1.5} style={styles.text}>
          {banner}
        </Text>
      </SafeTouchable>
      <Alert
        visible={isExplained}
        title={title}
        description={description}
        cancelButtonText={close}
        cancelButtonOnPress={() => setExplained(false)}
      />
    </>
  );
};
