import styled, { useTheme } from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import { mdiBus, mdiCancel, mdiClose, mdiHeart } from '@/shared/glyphs';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';
import type { MapMarker, MarkerState } from '../types';
import { Drop } from './Drop';
import { shadow } from './shadow';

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

/** The tip of an active stop's pin is at the stop. */
export const ACTIVE_HEIGHT = 52;

const Touchable = styled(SafeTouchable)`
  align-items: center;
`;

/** Around the tip. */
const Halo = styled.View<{ $color: string }>`
  position: absolute;
  bottom: -20px;
  width: 40px;
  height: 40px;
  border-radius: 20px;
  background-color: ${({ $color }) => $color};
  opacity: 0.4;
`;

const Active = styled.View`
  width: 46px;
  height: ${ACTIVE_HEIGHT}px;
`;

const Middle = styled.View`
  position: absolute;
  top: 10px;
  left: 10px;
`;

const Badge = styled.View<{ $color: string; $edge: string }>`
  width: 26px;
  height: 26px;
  border-radius: 13px;
  align-items: center;
  justify-content: center;
  background-color: ${({ $color }) => $color};
  border: 2px solid ${({ $edge }) => $edge};
`;

/** Vertically centred on the pin's head. */
const Words = styled.View<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: 11px;
  ${({ $side }) => ($side === 'left' ? 'right: 100%; margin-right: 4px;' : 'left: 100%; margin-left: 4px;')}
  padding: 3px 8px;
  border-radius: 12px;
  background-color: ${({ theme }) => (theme.name === 'dark' ? '#ffffff' : colors.darkBlue)};
`;

interface Props extends Pick<SafeTouchableProps, 'tabIndex'> {
  marker: MapMarker;
  labelSide: 'left' | 'right';
  onPress: (id: string) => void;
}

export const StopPin = ({ marker, labelSide, onPress, tabIndex }: Props) => {
  const { id, state, label, animated, calloutTitle, calloutSubtitle } = marker;
  const { glyph, ground, ink } = lookOf(state);
  const isDark = useTheme().name === 'dark';
  const edge = isDark ? '#14181b' : '#ffffff';
  return (
    <Touchable
      testID={`map-stop-${id}`}
      accessibilityRole="button"
      tabIndex={tabIndex}
      accessibilityLabel={[calloutTitle, calloutSubtitle ?? id, label].filter(Boolean).join(', ')}
      activeOpacity={0.7}
      hitSlop={isActive(state) ? 0 : 8}
      onPress={() => onPress(id)}
    >
      {animated && <Halo $color={ground} />}
      {isActive(state) ? (
        <Active>
          <Drop color={ground} edge={edge} board="9 9 46 52" />
          <Middle>
            <Glyph name={glyph} size={26} color={ink} />
          </Middle>
        </Active>
      ) : (
        <Badge $color={ground} $edge={edge} style={shadow}>
          <Glyph name={glyph} size={16} color={ink} />
        </Badge>
      )}
      {label && (
        <Words $side={labelSide} style={shadow}>
          <Text
            bold
            small
            numberOfLines={1}
            fixedLines
            style={{ color: isDark ? colors.darkBlue : '#ffffff' }}
          >
            {label}
          </Text>
        </Words>
      )}
    </Touchable>
  );
};
