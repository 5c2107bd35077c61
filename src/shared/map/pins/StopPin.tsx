import { memo } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { Glyph } from '../../Glyph';
import { mdiBus, mdiCancel, mdiClose, mdiHeart } from '../../glyphs';
import { SafeTouchable } from '../../SafeTouchable';
import { Text } from '../../Text';
import { colors } from '../../theme';
import type { MapMarker, MarkerState } from '../types';

interface Look {
  glyph: string;
  ground: string;
  ink: string;
}

const looks: Record<string, Look> = {
  _FAVORITE: { glyph: mdiHeart, ground: '#de1738', ink: '#ffffff' },
  _NOT_SERVED: { glyph: mdiCancel, ground: '#ffffff', ink: '#de1738' },
  _REMOVED: { glyph: mdiClose, ground: '#6b7075', ink: '#ffffff' },
};
const plain: Look = { glyph: mdiBus, ground: colors.yellow, ink: colors.darkBlue };

const lookOf = (state: MarkerState) => looks[state.replace(/^(IN)?ACTIVE/, '')] ?? plain;
export const isActive = (state: MarkerState) => !state.startsWith('INACTIVE');

/** The tip of an active stop's pin stands on the stop. */
export const ACTIVE_HEIGHT = 52;

const Touchable = styled(SafeTouchable)`
  align-items: center;
`;

const Badge = styled.View<{ $color: string; $size: number; $emphasised?: boolean }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  border-radius: ${({ $size }) => $size / 2}px;
  align-items: center;
  justify-content: center;
  background-color: ${({ $color }) => $color};
  border: ${({ $size }) => ($size > 30 ? 3 : 2)}px solid
    ${({ theme }) => (theme.name === 'dark' ? '#14181b' : '#ffffff')};
  box-shadow: 0px 1px 4px rgba(0, 0, 0, 0.35);
`;

const Tip = styled.View<{ $color: string }>`
  width: 14px;
  height: 14px;
  margin-top: -9px;
  background-color: ${({ $color }) => $color};
  transform: rotate(45deg);
`;

const Words = styled.View`
  position: absolute;
  left: 100%;
  margin-left: 4px;
  padding: 3px 8px;
  border-radius: 12px;
  background-color: ${({ theme }) => (theme.name === 'dark' ? '#ffffff' : colors.darkBlue)};
  box-shadow: 0px 1px 4px rgba(0, 0, 0, 0.3);
`;

interface Props {
  marker: MapMarker;
  onPress: (id: string) => void;
}

/** A stop on the map. */
export const StopPin = memo(({ marker, onPress }: Props) => {
  const { id, state, label, animated, calloutTitle, calloutSubtitle } = marker;
  const { glyph, ground, ink } = lookOf(state);
  const isDark = useTheme().name === 'dark';
  const size = isActive(state) ? 42 : 26;
  return (
    <Touchable
      testID={`map-stop-${id}`}
      accessibilityRole="button"
      accessibilityLabel={[calloutTitle, calloutSubtitle ?? id, label].filter(Boolean).join(', ')}
      activeOpacity={0.7}
      hitSlop={isActive(state) ? 0 : 8}
      onPress={() => onPress(id)}
    >
      <Badge $color={ground} $size={size} $emphasised={animated}>
        <Glyph name={glyph} size={size * 0.6} color={ink} />
      </Badge>
      {isActive(state) && <Tip $color={ground} />}
      {label && (
        <Words>
          <Text bold small numberOfLines={1} style={{ color: isDark ? colors.darkBlue : '#ffffff' }}>
            {label}
          </Text>
        </Words>
      )}
    </Touchable>
  );
});
