import styled from 'styled-components/native';
import { Pin } from '../MapCanvas';
import type { MapCoordinate } from '../types';

/** A group of stops lies over the dot and keeps its number; the halo is larger than any group and still shows. */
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

/** Where the traveller is. */
export const TravellerPin = ({ coordinate }: { coordinate: MapCoordinate }) => (
  <Pin coordinate={coordinate} level={2} isPassive>
    <Halo testID="map-traveller">
      <Dot />
    </Halo>
  </Pin>
);
