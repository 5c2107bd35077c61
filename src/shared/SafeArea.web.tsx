import { Dimensions, type ViewProps } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

// A page never extends below the browser's own bars.
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** With initial insets: without them nothing would be rendered before a measurement. */
export const SafeArea = (props: ViewProps) => {
  const { width, height } = Dimensions.get('window');
  return <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width, height }, insets }} {...props} />;
};
