import { Dimensions, type ViewProps } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

// The page ends where the browser's own bars begin.
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Without first figures a browser would measure before it draws anything. */
export const SafeArea = (props: ViewProps) => {
  const { width, height } = Dimensions.get('window');
  return <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width, height }, insets }} {...props} />;
};
