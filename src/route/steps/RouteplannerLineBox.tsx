import { StyleSheet, View } from 'react-native';
import type { RouteLineBox } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';

const styles = StyleSheet.create({
  box: {
    minWidth: 32,
    minHeight: 24,
    paddingHorizontal: 4,
    borderWidth: 1.5,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** A line's number, in the colours from the route. */
export const RouteplannerLineBox = ({ lineBox }: { lineBox?: RouteLineBox | null }) => {
  const { line, textColor, backgroundColor, borderColor } = lineBox ?? {};
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: backgroundColor ?? undefined, borderColor: borderColor ?? undefined },
      ]}
    >
      <Text bold mini maxFontSizeMultiplier={1.75} style={textColor ? { color: textColor } : undefined}>
        {line}
      </Text>
    </View>
  );
};
