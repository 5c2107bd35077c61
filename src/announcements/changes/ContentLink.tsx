import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';

/** A link below the description of a change. */
export const ContentLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <SafeTouchable accessibilityRole="button" hitSlop={12} onPress={onPress}>
    <Text medium color="interaction">
      {text}
    </Text>
  </SafeTouchable>
);
