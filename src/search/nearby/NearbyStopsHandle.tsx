import { View } from 'react-native';
import { AnimatedRefresh } from '@/shared/AnimatedRefresh';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { PanelHandle } from '@/shared/PanelHandle';
import { SafeTouchable } from '@/shared/SafeTouchable';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetFollower } from '@/shared/SheetFollower';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { FollowRidePill } from './FollowRidePill';
import { MapButtons, type MapButtonsProps } from './MapButtons';

interface Props extends MapButtonsProps {
  animatedIndex: SheetIndex;
  isHighest: boolean;
  /** With a screen reader, which skips the map, the search box always stays above the list. */
  isOverMap: boolean;
  isLoading: boolean;
  onRefresh: () => void;
}

const useStyles = createStyleSheetHook('nearbystopshandle', ({ route, screen }) => ({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 4,
    backgroundColor: route.panel.header.background,
  },
  refresh: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  aboveSheet: { position: 'absolute', left: 0, right: 0, bottom: '100%' },
  buttons: { bottom: 16 },
  cover: { height: 100, backgroundColor: screen.background },
}));

/** The map's buttons fade out when the list covers the map. */
const whileMapShows = (index: number) => {
  'worklet';
  return { opacity: Math.min(1, Math.max(0, 4 * (1.5 - index))) };
};

/** Hides the part of the search box that would remain visible above the list. */
const whileListIsHighest = (index: number) => {
  'worklet';
  return { opacity: Math.min(1, Math.max(0, 5 * (index - 1.8))) };
};

export const NearbyStopsHandle = ({
  animatedIndex,
  isHighest,
  isOverMap,
  isLoading,
  onRefresh,
  ...buttons
}: Props) => {
  const styles = useStyles();
  return (
    <PanelHandle
      animatedIndex={animatedIndex}
      renderTop={() =>
        isOverMap && (
          <>
            <SheetFollower
              index={animatedIndex}
              styleAt={whileListIsHighest}
              pointerEvents="none"
              style={[styles.aboveSheet, styles.cover]}
            />
            <SheetFollower
              index={animatedIndex}
              styleAt={whileMapShows}
              pointerEvents={isHighest ? 'none' : 'box-none'}
              style={styles.aboveSheet}
            >
              <MapButtons {...buttons} disabled={isHighest} style={styles.buttons}>
                <FollowRidePill disabled={isHighest} />
              </MapButtons>
            </SheetFollower>
          </>
        )
      }
      renderHeader={() => (
        <View style={styles.title}>
          <Text XL bold accessibilityRole="header">
            {t('nearby_stops_title')}
          </Text>
          <SafeTouchable
            accessibilityRole="button"
            accessibilityLabel={t('refresh')}
            disabled={isLoading}
            onPress={onRefresh}
            style={styles.refresh}
          >
            <AnimatedRefresh large loading={isLoading} />
          </SafeTouchable>
        </View>
      )}
    />
  );
};
