import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Map, type MapHandle } from '@/map/MapView';
import type { ScreenProps } from '@/navigation/navigation';
import { openGoogleMapsUrl } from '@/shared/externalApps';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { toPlace } from '@/signs/places';
import { SimpleStopBar } from './parts/SimpleStopBar';

const edgePadding = { top: 96, right: 96, bottom: 96, left: 96 };

/** A map with the old and the new position of a stop. */
export const ChangeStopLocationMapScreen = ({ route }: ScreenProps<'ChangeStopLocationMap'>) => {
  const { stop } = route.params;
  const from = toPlace(route.params.oldLocation);
  const to = toPlace(route.params.newLocation);
  const map = useRef<MapHandle>(null);
  const showBoth = useEffectEvent(() => map.current?.fitToCoordinates([from, to], { edgePadding }));
  useEffect(() => void showBoth(), []);

  return (
    <NonCenteredSceneContainer>
      <SimpleStopBar stopId={stop.id} title={stop.name ?? ''} stop={stop} />
      <View style={{ flex: 1 }}>
        <Map
          ref={map}
          showCenterUserLocationButton
          style={StyleSheet.absoluteFill}
          markers={[
            { id: `${stop.id}_old`, coordinate: from, state: 'INACTIVE_REMOVED' },
            { id: `${stop.id}_new`, coordinate: to, state: 'ACTIVE' },
          ]}
          onNavigatePress={() => void openGoogleMapsUrl(from, to, 'walking')}
        />
      </View>
    </NonCenteredSceneContainer>
  );
};
