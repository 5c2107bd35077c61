import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocationButton } from '@/map/LocationButton';
import { besideMap } from '@/shared/besideMap';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { memoised } from '@/shared/memoised';
import { PanelHandle } from '@/shared/PanelHandle';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetFollower } from '@/shared/SheetFollower';
import { useAfterFirstScreen } from '@/shared/startOrder';
import { useIsWide } from '@/shared/useIsWide';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { useStopPanelContext } from '../StopPanelContext';

const StopDigitalTravelButton = lazyWithRetry(
  async () => (await import('@/digital-travel/StopDigitalTravelButton')).StopDigitalTravelButton,
);

const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: 16, bottom: 28 + 12, alignItems: 'center', gap: 12 },
});

/** The map's buttons fade out when the panel covers the map. */
const whileLowest = (index: number) => {
  'worklet';
  return { opacity: Math.max(0, 1 - Math.abs(index)) };
};

/** In a wide window the map is beside the panel and never covered. */
const always = () => {
  'worklet';
  return { opacity: 1 };
};

interface Props {
  animatedIndex: SheetIndex;
  /** The index of the sheet's snap point. */
  position: number;
}

export const StopPanelHandle = memoised(({ animatedIndex, position }: Props) => {
  const { stop, departures, isUserLocationCentered, onPressCenterUserLocation } = useStopPanelContext();
  const isWide = useIsWide();
  const hasBoarding = useAppSelector(isFeatureEnabled('digital_travel_ride_screen'));
  const isMapSeen = position === 0 || isWide;
  // Rendered later, so that the departures appear sooner.
  const showsButtons = useAfterFirstScreen();
  const buttons = (
    <View pointerEvents="box-none" style={styles.buttons}>
      <SheetFollower
        index={animatedIndex}
        styleAt={isWide ? always : whileLowest}
        pointerEvents={isMapSeen ? 'box-none' : 'none'}
      >
        <LocationButton
          disabled={!isMapSeen}
          isUserLocationCentered={isUserLocationCentered}
          onPress={onPressCenterUserLocation}
        />
      </SheetFollower>
      {hasBoarding && (
        <SheetFollower
          index={animatedIndex}
          styleAt={isWide ? always : besideMap}
          pointerEvents={position < 2 || isWide ? 'box-none' : 'none'}
        >
          <Suspense fallback={null}>
            <StopDigitalTravelButton stop={stop} departures={departures} />
          </Suspense>
        </SheetFollower>
      )}
    </View>
  );
  return <PanelHandle animatedIndex={animatedIndex} renderTop={() => showsButtons && buttons} />;
});
