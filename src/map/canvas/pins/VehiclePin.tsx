import styled from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import { mdiBus, mdiTram } from '@/shared/glyphs';
import { colors } from '@/shared/theme';
import { Pin } from '../MapCanvas';
import type { MapVehicle } from '../types';
import { Drop } from './Drop';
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

/** Only the drop around the picture turns in the vehicle's direction. */
export const VehiclePin = ({ vehicle }: { vehicle: MapVehicle }) => {
  const { heading, ...coordinate } = useGlide(vehicle);
  return (
    <Pin coordinate={coordinate} level={4}>
      <Place testID="map-vehicle">
        <Heading style={{ transform: [{ rotate: `${heading + 180}deg` }] }}>
          <Drop color={colors.darkBlue} edge="#ffffff" />
        </Heading>
        <Glyph name={vehicle.vehicleType === 'TRAM' ? mdiTram : mdiBus} size={24} color={colors.yellow} />
      </Place>
    </Pin>
  );
};
