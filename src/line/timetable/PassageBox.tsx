import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import type { Look } from './looks';

export interface PassageBoxProps {
  look: Look;
  time: string;
  deviation: string;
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
