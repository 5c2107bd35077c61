import styled from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import { mdiBicycle, mdiFlagCheckered, mdiFlagVariant, mdiWalk } from '@/shared/glyphs';
import { Text } from '@/shared/Text';
import { Pin } from '../MapCanvas';
import type { PearlCord, PearlCordLabel } from '../types';
import { shadow } from './shadow';

const Flag = styled.View<{ $color: string }>`
  width: 30px;
  height: 30px;
  border-radius: 15px;
  align-items: center;
  justify-content: center;
  background-color: #ffffff;
  border: 4px solid ${({ $color }) => $color};
`;

const Plate = styled.View<{ $ground?: string; $edge?: string }>`
  min-height: 26px;
  padding: 2px 7px;
  flex-direction: row;
  align-items: center;
  gap: 4px;
  border-radius: 6px;
  background-color: ${({ theme, $ground }) => $ground ?? theme.card.background};
  border: 1px solid ${({ theme, $edge }) => $edge ?? (theme.name === 'dark' ? '#5a646d' : '#ffffff')};
`;

const Label = ({ label }: { label: PearlCordLabel }) => {
  switch (label.type) {
    case 'PearlCordLineBoxLabel': {
      const Logo = label.image;
      return (
        <Plate $ground={label.backgroundColor} $edge={label.borderColor} style={shadow}>
          {Logo && <Logo />}
          <Text bold small style={{ color: label.textColor }}>
            {label.label}
          </Text>
        </Plate>
      );
    }
    case 'PearlCordImageLabel':
      return (
        <Plate style={shadow}>
          <label.image large />
        </Plate>
      );
    default:
      return (
        <Plate style={shadow}>
          <Glyph name={label.type === 'PearlCordWalkingLabel' ? mdiWalk : mdiBicycle} size={18} />
          <Text bold small>
            {label.label}
          </Text>
        </Plate>
      );
  }
};

/** The flags at both ends of a line's course, and its label. */
export const CordPins = ({ cord, isZoomedIn }: { cord: PearlCord; isZoomedIn: boolean }) => {
  const { startMarker, endMarker, tintColor, label } = cord;
  const ends = [
    { marker: startMarker, glyph: mdiFlagVariant },
    { marker: endMarker, glyph: mdiFlagCheckered },
  ];
  return (
    <>
      {ends.map(
        ({ marker, glyph }) =>
          marker &&
          !(marker.hideFlagWhenZoomed && isZoomedIn) && (
            <Pin key={glyph} coordinate={marker.coordinate}>
              <Flag $color={tintColor} style={shadow}>
                <Glyph name={glyph} size={16} color="#2b3034" />
              </Flag>
            </Pin>
          ),
      )}
      {label && (
        <Pin coordinate={label.coordinate} level={1}>
          <Label label={label} />
        </Pin>
      )}
    </>
  );
};
