import styled, { useTheme } from 'styled-components/native';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { Bicycle, Walk } from '../icons/travelIcons';
import { durationParts } from './duration';

const Pill = styled.View<{ $color: string }>`
  margin: 0 4px 8px 0;
  flex-direction: row;
  align-items: center;
  min-height: 22px;
  padding: 0 5px;
  gap: 3px;
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
`;

const Padded = styled(Pill)`
  margin: 0;
  padding: 4px 5px;
`;

export const DurationLabel = ({ totalMinutes }: { totalMinutes: number }) => {
  const { background, text: color } = useTheme().routeplanner.routeResult.duration;
  return (
    <Padded $color={background}>
      {durationParts(totalMinutes).flatMap(([count, word]) => [
        <Text key={`${word} count`} bold maxFontSizeMultiplier={1.75} style={{ color }}>
          {count}
        </Text>,
        <Text key={word} light maxFontSizeMultiplier={1.75} style={{ color }}>
          {word}
        </Text>,
      ])}
    </Padded>
  );
};

const writeMinutes = (minutes: number, verb: string) => [...durationParts(minutes).flat(), verb].join(' ');

/** For a route that only consists of walking. */
export const WalkMinutes = ({ minutes }: { minutes: number }) => {
  const { background, text: color } = useTheme().routeplanner.routeResult.walkLabel;
  return (
    <Pill $color={background}>
      <Walk tintColor={color} style={{ width: 16, height: 16 }} />
      <Text small bold style={{ color }}>
        {writeMinutes(minutes, t('walking'))}
      </Text>
    </Pill>
  );
};

export const BikeMinutes = ({ minutes }: { minutes: number }) => {
  const { background, text: color } = useTheme().routeplanner.routeResult.bikeLabel;
  return (
    <Pill $color={background}>
      <Bicycle tintColor={color} style={{ width: 20, height: 20 }} />
      <Text small bold style={{ color }}>
        {writeMinutes(minutes, t('biking'))}
      </Text>
    </Pill>
  );
};
