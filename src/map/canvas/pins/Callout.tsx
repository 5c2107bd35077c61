import { StyleSheet, type LayoutChangeEvent } from 'react-native';
import styled from 'styled-components/native';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import type { MapMarker } from '../types';

const Bubble = styled(SafeTouchable)`
  max-width: 240px;
  padding: 10px 14px;
  border-radius: 12px;
  align-items: center;
  background-color: ${({ theme }) => theme.card.background};
`;

const styles = StyleSheet.create({
  bubble: { boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.3)' },
});

const Tip = styled.View`
  position: absolute;
  bottom: -5px;
  width: 12px;
  height: 12px;
  background-color: ${({ theme }) => theme.card.background};
  transform: rotate(45deg);
`;

interface Props {
  marker: MapMarker;
  buttonLabel: string;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The stop's name, with a button that opens it. */
export const Callout = ({ marker, buttonLabel, onPress, onLayout }: Props) => (
  <Bubble
    accessibilityRole="button"
    testID="map-callout"
    onPress={onPress}
    onLayout={onLayout}
    style={styles.bubble}
  >
    {marker.calloutTitle && (
      <Text bold style={{ textAlign: 'center' }}>
        {marker.calloutTitle}
      </Text>
    )}
    {marker.calloutSubtitle && (
      <Text small color="font.subtileColor">
        {marker.calloutSubtitle}
      </Text>
    )}
    <Text small bold color="font.highlightColor">
      {buttonLabel}
    </Text>
    <Tip />
  </Bubble>
);
