import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import type { Look } from './looks';

export interface PassageBoxProps {
  look: Look;
  time: string;
  deviation: string;
  /** In a browser the Tab key leads to this one of its row. */
  isEntry: boolean;
  onPress: () => void;
}

export const PassageBox = ({ look, time, deviation, onPress }: PassageBoxProps) => (
  <SafeTouchable onPress={onPress} style={look.box}>
    <Text numberOfLines={1} style={look.time}>
      {time}
      {!!deviation && <Text style={look.deviation}> {deviation}</Text>}
    </Text>
  </SafeTouchable>
);
