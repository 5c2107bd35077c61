import styled from 'styled-components/native';
import { Pin } from '../MapCanvas';
import type { MapCoordinate } from '../types';

/** Larger than a cluster of stops, which covers the dot. */
const Halo = styled.View`
  width: 68px;
  height: 68px;
  border-radius: 34px;
  background-color: rgba(47, 107, 255, 0.25);
`;

const Dot = styled.View`
  width: 22px;
  height: 22px;
  border-radius: 11px;
  background-color: ${({ theme }) => theme.blueDot.backgroundColor};
  border: 4px solid #ffffff;
`;

/** The traveller's position. The halo is below the stops, so that it doesn't tint them. */
export const TravellerPin = ({ coordinate }: { coordinate: MapCoordinate }) => (
  <>
    <Pin coordinate={coordinate} level={0}>
      <Halo />
    </Pin>
    <Pin coordinate={coordinate} level={2}>
      <Dot testID="map-traveller" />
    </Pin>
  </>
);
