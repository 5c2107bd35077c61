import { StyleSheet } from 'react-native';
import { LocationButton } from '@/map/LocationButton';
import { PanelHandle } from '@/shared/PanelHandle';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetFollower } from '@/shared/SheetFollower';
import { useHeadStart } from '@/shared/useHeadStart';
import { useIsWide } from '@/shared/useIsWide';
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

/** Beside the panel there is always a map. */
const always = () => {
  'worklet';
  return { opacity: 1 };
};

interface Props {
  animatedIndex: SheetIndex;
  isLowest: boolean;
}

export const StopPanelHandle = memoised(({ animatedIndex, isLowest }: Props) => {
  const { isUserLocationCentered, onPressCenterUserLocation } = useStopPanelContext();
  const isWide = useIsWide();
  const isSeen = isLowest || isWide;
  // The panel opens higher, where the button cannot be seen.
  const isTimeForButton = useHeadStart();
  return (
    <PanelHandle
      animatedIndex={animatedIndex}
      renderTop={() =>
        isTimeForButton && (
          <SheetFollower
            index={animatedIndex}
            styleAt={isWide ? always : whileLowest}
            pointerEvents={isSeen ? 'box-none' : 'none'}
            style={styles.buttons}
          >
            <LocationButton
              disabled={!isSeen}
              isUserLocationCentered={isUserLocationCentered}
              onPress={onPressCenterUserLocation}
            />
          </SheetFollower>
        )
      }
    />
  );
});
