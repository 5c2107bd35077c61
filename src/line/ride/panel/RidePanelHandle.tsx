import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Bus, Tram } from '@/shared/icons';
import { PanelHandle } from '@/shared/PanelHandle';
import { SafeTouchable } from '@/shared/SafeTouchable';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetFollower } from '@/shared/SheetFollower';
import { t } from '@/utils/translate';
import { useRidePanelContext } from './RidePanelContext';
import { TrackingNotice } from './TrackingNotice';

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
  raised: { boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)' },
}));

/** The highest panel leaves nothing of the map to act on. */
const besideMap = (index: number) => {
  'worklet';
  return { opacity: Math.max(0, Math.min(1, 2 - index)) };
};

interface Props {
  animatedIndex: SheetIndex;
  isHighest: boolean;
}

export const RidePanelHandle = ({ animatedIndex, isHighest }: Props) => {
  const styles = useStyles();
  const { line, bannerType, showRecenterButton, refocus } = useRidePanelContext();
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
          {bannerType && <TrackingNotice type={bannerType} line={line} style={styles.raised} />}
        </SheetFollower>
      )}
    />
  );
};
