import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Path, Svg } from '@/shared/vector';
import { colors } from '@/shared/theme';

const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** A shape that is filled while the tab is selected, and lines that don't change. */
const drawings = {
  home: {
    shape: 'M4.5 10.6 12 4.2l7.5 6.4V19a1 1 0 0 1-1 1h-13a1 1 0 0 1-1-1z',
    lines: 'M9.8 20v-5.5h4.4V20',
  },
  favorites: {
    shape:
      'M12 19.8C7.2 16.3 4 13.2 4 9.500A4.3 4.3 0 0 1 12 7.4 4.3 4.3 0 0 1 20 9.500C20 13.2 16.8 16.3 12 19.800z',
    lines: '',
  },
  search: { shape: circle(10.6, 10.6, 6.4), lines: 'm15.3 15.3 5 5' },
  routeplanner: {
    shape: `${circle(6.3, 18, 2.3)}${circle(17.7, 6, 2.3)}`,
    lines: 'M8.6 18h7.200a3 3 0 0 0 0-6H8.200a3 3 0 0 1 0-6h7.2',
  },
  tickets: {
    shape:
      'M3.5 7.500a1 1 0 0 1 1-1h15a1 1 0 0 1 1 1v2.600a2 2 0 0 0 0 3.800v2.600a1 1 0 0 1-1 1h-15a1 1 0 0 1-1-1v-2.600a2 2 0 0 0 0-3.800z',
    lines: 'M14.5 9.500v1m0 3v1',
  },
  more: { shape: `${circle(5, 12, 1.9)}${circle(12, 12, 1.9)}${circle(19, 12, 1.9)}`, lines: '' },
};

export type TabIconName = keyof typeof drawings;

interface Props {
  name: TabIconName;
  isActive: boolean;
}

export const TabIcon = ({ name, isActive }: Props) => {
  const theme = useTheme();
  const look = isActive ? theme.tabBar.tab.selected : theme.tabBar.tab.default;
  const stroke = {
    stroke: look.text,
    strokeWidth: 1.75,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  const fill = theme.name === 'dark' ? colors.primary700 : colors.yellow;
  const { shape, lines } = drawings[name];
  return (
    <View style={{ width: 24, height: 24 }}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24" aria-hidden>
        <Path d={shape} {...stroke} fill={isActive ? fill : 'none'} />
        <Path d={lines} {...stroke} fill="none" />
      </Svg>
    </View>
  );
};
