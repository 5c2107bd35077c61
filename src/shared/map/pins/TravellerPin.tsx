import styled from 'styled-components/native';
import { Pin } from '../MapCanvas';
import type { MapCoordinate } from '../types';

const Dot = styled.View`
  width: 22px;
  height: 22px;
  border-radius: 11px;
  background-color: ${({ theme }) => theme.blueDot.backgroundColor};
  border: 4px solid #ffffff;
  box-shadow: 0px 0px 10px rgba(0, 80, 200, 0.5);
`;

/** Where the traveller is. */
export const TravellerPin = ({ coordinate }: { coordinate: MapCoordinate }) => (
  <Pin coordinate={coordinate} level={2} isPassive>
    <Dot testID="map-traveller" />
  </Pin>
);
