import { useContext, useState } from 'react';
import { View } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { LocationButton } from '@/map/LocationButton';
import { PanelHandle } from '@/shared/PanelHandle';
import { PanelSheet } from '@/shared/PanelSheet';
import type { SheetIndex } from '@/shared/Sheet';
import { SheetScrollView } from '@/shared/SheetScroll';
import { panelStates, type PanelState } from '@/shared/panelStates';
import { RoutePanelHeader } from '../summary/RoutePanelHeader';
import { RoutePanelContent, type RoutePanelContentProps } from './RoutePanelContent';

interface Props extends RoutePanelContentProps {
  onPanelStateChanged: (state: PanelState) => void;
  showUserRecenterButton: boolean;
  isUserLocationCentered: boolean;
  onRecenterToUserLocation: () => void;
}

const HANDLE = 24;

const useStyles = createStyleSheetHook('routepanel', ({ route }) => ({
  // On the sheet itself: on the scrolling content, Chromium would draw the map at the wrong position.
  ground: { backgroundColor: route.panel.background },
  recenter: { position: 'absolute', right: 0, bottom: 28, paddingRight: 12, paddingBottom: 12 },
}));

/** The steps of a route, in a sheet above the map. */
export const RoutePanel = ({
  onPanelStateChanged,
  showUserRecenterButton,
  isUserLocationCentered,
  onRecenterToUserLocation,
  ...journey
}: Props) => {
  const styles = useStyles();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const [headerHeight, setHeaderHeight] = useState(0);
  const lowest = headerHeight ? headerHeight + HANDLE : '25%';

  const renderHandle = (index: SheetIndex) => (
    <PanelHandle
      animatedIndex={index}
      renderTop={() =>
        showUserRecenterButton && (
          <View style={styles.recenter}>
            <LocationButton
              isUserLocationCentered={isUserLocationCentered}
              onPress={onRecenterToUserLocation}
            />
          </View>
        )
      }
    />
  );

  return (
    <PanelSheet
      name="RoutePanel"
      index={1}
      snapPoints={screenReaderEnabled ? ['98%', '98%', '98%'] : [lowest, '50%', '98%']}
      backgroundStyle={styles.ground}
      renderHandle={renderHandle}
      onChange={index => onPanelStateChanged(panelStates[index]!)}
    >
      <SheetScrollView showsVerticalScrollIndicator={false}>
        <RoutePanelHeader
          route={journey.route}
          showDay={journey.showDay}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        />
        <RoutePanelContent {...journey} />
      </SheetScrollView>
    </PanelSheet>
  );
};
