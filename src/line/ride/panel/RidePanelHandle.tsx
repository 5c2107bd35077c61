import { Suspense } from 'react';
import { besideMap } from '@/shared/besideMap';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Bus, Tram } from '@/shared/icons';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { PanelHandle } from '@/shared/PanelHandle';
import { SafeTouchable } from '@/shared/SafeTouchable';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetFollower } from '@/shared/SheetFollower';
import { fixedLetters } from '@/shared/styleUtil';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { useRidePanelContext } from './RidePanelContext';
import { TrackingNotice } from './TrackingNotice';

const RideDigitalTravelButton = lazyWithRetry(
  async () => (await import('@/digital-travel/RideDigitalTravelButton')).RideDigitalTravelButton,
);

const useStyles = createStyleSheetHook('ridepanelhandle', ({ searchScreen }) => ({
  actions: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 28 + 12,
    alignItems: 'flex-end',
    gap: 12,
  },
  recenter: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: searchScreen.locationHoverButton.background,
  },
  // There is little room above the panel.
  raised: { boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)', ...fixedLetters },
}));

interface Props {
  animatedIndex: SheetIndex;
  isHighest: boolean;
}

export const RidePanelHandle = ({ animatedIndex, isHighest }: Props) => {
  const styles = useStyles();
  const panel = useRidePanelContext();
  const { rideId, ride, line, isVehicleSeen = false, bannerType, showRecenterButton, refocus } = panel;
  const hasBoarding = useAppSelector(isFeatureEnabled('digital_travel_ride_screen'));
  const Vehicle = line?.travelType === 'tram' ? Tram : Bus;
  return (
    <PanelHandle
      animatedIndex={animatedIndex}
      renderTop={() => (
        <SheetFollower
          index={animatedIndex}
          styleAt={besideMap}
          pointerEvents={isHighest ? 'none' : 'box-none'}
          style={styles.actions}
        >
          {showRecenterButton && (
            <SafeTouchable
              accessibilityRole="button"
              accessibilityLabel={t('follow_your_ride')}
              onPress={refocus}
              style={[styles.recenter, styles.raised]}
            >
              <Vehicle style={{ width: 32, height: 32 }} />
            </SafeTouchable>
          )}
          {hasBoarding && rideId && ride && (
            <Suspense fallback={null}>
              <RideDigitalTravelButton
                rideId={rideId}
                ride={ride}
                line={line}
                isVehicleSeen={isVehicleSeen}
              />
            </Suspense>
          )}
          {bannerType && <TrackingNotice type={bannerType} line={line} style={styles.raised} />}
        </SheetFollower>
      )}
    />
  );
};
