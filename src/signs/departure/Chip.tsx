import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Text } from '@/shared/Text';
import type { Theme } from '@/shared/theme';
import { decorative } from '../decorative';

type StatusColors = keyof Theme['departure']['realtimeStatus'];

interface Props {
  colors?: StatusColors;
  text: string;
  /** Before the text. */
  icon?: ReactNode;
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 24,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderRadius: 5,
  },
});

/** A short text beside the line's badge. */
export const Chip = ({ colors = 'default', text, icon }: Props) => {
  const { background, text: color } = useTheme().departure.realtimeStatus[colors];
  return (
    <View {...decorative} style={[styles.chip, { backgroundColor: background }]}>
      {icon}
      <Text small bold style={{ flexShrink: 1, color }}>
        {text}
      </Text>
    </View>
  );
};
