import { StyleSheet } from 'react-native';
import { LocationButton } from '@/map/LocationButton';
import { PanelHandle } from '@/shared/PanelHandle';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetFollower } from '@/shared/SheetFollower';
import { useHeadStart } from '@/shared/useHeadStart';
import { useStopPanelContext } from '../StopPanelContext';
import { memoised } from '@/shared/memoised';

const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: 16, bottom: 28 + 12, gap: 12 },
});

/** The map can be seen whole only while the panel is at its lowest point. */
const whileLowest = (index: number) => {
  'worklet';
  return { opacity: Math.max(0, 1 - Math.abs(index)) };
};

interface Props {
  animatedIndex: SheetIndex;
  isLowest: boolean;
}

export const StopPanelHandle = memoised(({ animatedIndex, isLowest }: Props) => {
  const { isUserLocationCentered, onPressCenterUserLocation } = useStopPanelContext();
  // The panel opens higher, where the button cannot be seen.
  const isTimeForButton = useHeadStart();
  return (
    <PanelHandle
      animatedIndex={animatedIndex}
      renderTop={() =>
        isTimeForButton && (
          <SheetFollower
            index={animatedIndex}
            styleAt={whileLowest}
            pointerEvents={isLowest ? 'box-none' : 'none'}
            style={styles.buttons}
          >
            <LocationButton
              disabled={!isLowest}
              isUserLocationCentered={isUserLocationCentered}
              onPress={onPressCenterUserLocation}
            />
          </SheetFollower>
        )
      }
    />
  );
});
