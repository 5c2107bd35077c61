import { View } from 'react-native';
import styled from 'styled-components/native';
import { Glyph } from '../../Glyph';
import { mdiBus, mdiTram } from '../../glyphs';
import { colors } from '../../theme';
import { Path, Svg } from '../../vector';
import { Pin } from '../MapCanvas';
import type { MapVehicle } from '../types';
import { useGlide } from './useGlide';

const SIDE = 64;

const Place = styled.View`
  width: ${SIDE}px;
  height: ${SIDE}px;
  align-items: center;
  justify-content: center;
`;

const Heading = styled.View`
  position: absolute;
  width: ${SIDE}px;
  height: ${SIDE}px;
`;

/** A drop whose tip points north. */
const DROP = 'M32 5 45.5 18.6A19 19 0 1 1 18.5 18.6Z';

/** The picture of the vehicle stays upright; the drop round it shows where it is heading. */
export const VehiclePin = ({ vehicle }: { vehicle: MapVehicle }) => {
  const { heading, ...coordinate } = useGlide(vehicle);
  return (
    <Pin coordinate={coordinate} level={4}>
      <View pointerEvents="none">
        <Place testID="map-vehicle">
          <Heading style={{ transform: [{ rotate: `${heading}deg` }] }}>
            <Svg width="100%" height="100%" viewBox="0 0 64 64" aria-hidden>
              <Path d={DROP} fill="#000000" opacity={0.18} stroke="#000000" strokeWidth={8} />
              <Path d={DROP} fill={colors.darkBlue} stroke="#ffffff" strokeWidth={3} strokeLinejoin="round" />
            </Svg>
          </Heading>
          <Glyph name={vehicle.vehicleType === 'TRAM' ? mdiTram : mdiBus} size={24} color={colors.yellow} />
        </Place>
      </View>
    </Pin>
  );
};
