import { View } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import { LineBox } from './LineBox';

/** A line's badge and description, as the title of a section. */
export const LineTitle = ({ line }: { line: Line }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
    <LineBox line={line} />
    <Text bold style={{ flexShrink: 1 }}>
      {line.description}
    </Text>
  </View>
);
