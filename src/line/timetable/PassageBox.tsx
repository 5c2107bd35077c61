import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import type { PassageBoxProps } from './partProps';

export const PassageBox = ({ look, time, deviation, onPress }: PassageBoxProps) => (
  <SafeTouchable onPress={onPress} style={look.box}>
    <Text numberOfLines={1} fixedLines style={look.time}>
      {time}
      {!!deviation && <Text style={look.deviation}> {deviation}</Text>}
    </Text>
  </SafeTouchable>
);
