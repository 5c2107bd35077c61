import styled from 'styled-components/native';
import { Pin } from '../MapCanvas';
import type { MapCoordinate } from '../types';

/** Larger than a stop or a cluster of stops, which cover the dot. */
const Halo = styled.View`
  width: 68px;
  height: 68px;
  border-radius: 34px;
  align-items: center;
  justify-content: center;
  background-color: rgba(47, 107, 255, 0.25);
`;

const Dot = styled.View`
  width: 22px;
  height: 22px;
  border-radius: 11px;
  background-color: ${({ theme }) => theme.blueDot.backgroundColor};
  border: 4px solid #ffffff;
`;

/** The traveller's position, below the stops. */
export const TravellerPin = ({ coordinate }: { coordinate: MapCoordinate }) => (
  <Pin coordinate={coordinate} level={0}>
    <Halo>
      <Dot testID="map-traveller" />
    </Halo>
  </Pin>
);
