import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import type { MapMarker } from '../types';
import { shadow } from './shadow';

const Badge = styled(SafeTouchable)<{ $size: number }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border-radius: ${({ $size }) => $size / 2}px;
  align-items: center;
  justify-content: center;
  background-color: ${colors.darkBlue};
  border: 3px solid ${colors.yellow};
`;

interface Props extends Pick<SafeTouchableProps, 'tabIndex'> {
  markers: MapMarker[];
  onPress: (markers: MapMarker[]) => void;
}

/** Stands for several stops that would overlap. */
export const ClusterPin = ({ markers, onPress, tabIndex }: Props) => (
  <Badge
    testID="map-cluster"
    accessibilityRole="button"
    tabIndex={tabIndex}
    accessibilityLabel={`${markers.length} ${t('stops')}`}
    $size={Math.min(52, 32 + markers.length)}
    onPress={() => onPress(markers)}
    style={shadow}
  >
    <Text bold small white>
      {markers.length}
    </Text>
  </Badge>
);
