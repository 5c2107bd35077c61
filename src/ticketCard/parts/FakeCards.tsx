import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { shadow } from '@/shared/shadow';

const MAX_EDGES = 3;
const STEP = 8;

const Edge = styled.View`
  position: absolute;
  align-self: center;
  height: 24px;
  border-width: 1px;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
`;

const grey = (red: number, green: number, blue: number) => `rgba(${red}, ${green}, ${blue}, 1)`;
const light = (fade: number) => grey(255 - fade, 255 - fade, 255 - fade);
const dark = (glow: number) => grey(30 + glow, 37 + glow, 40 + glow);

/** The distance behind the card; the first one is the farthest. */
const depthOf = (count: number, index: number) => count - index;

export const calculateBorderColorLight = (count: number, index: number) => light(2 * depthOf(count, index));
export const calculateBackgroundColorLight = (count: number, index: number) =>
  light(4 * depthOf(count, index));
export const calculateBorderColorDark = (count: number, index: number) => dark(2 * depthOf(count, index));
export const calculateBackgroundColorDark = (count: number, index: number) => dark(4 * depthOf(count, index));

/** The edges of further cards behind a ticket for several rides. */
export const FakeCards = ({ balance }: { balance: number }) => {
  const isLight = useTheme().name === 'light';
  const count = Math.max(0, Math.min(balance - 1, MAX_EDGES));
  if (!count) return null;
  const border = isLight ? calculateBorderColorLight : calculateBorderColorDark;
  const fill = isLight ? calculateBackgroundColorLight : calculateBackgroundColorDark;
  return (
    <View style={{ width: '100%', marginTop: STEP * count }}>
      {Array.from({ length: count }, (_, index) => (
        <Edge
          key={index}
          style={[
            shadow,
            {
              top: -STEP * depthOf(count, index),
              width: `${100 - (16 * depthOf(count, index)) / 3}%`,
              borderColor: border(count, index),
              backgroundColor: fill(count, index),
            },
          ]}
        />
      ))}
    </View>
  );
};
