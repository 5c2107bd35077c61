import type { ViewProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** Knows from the first drawing on how much of the window a notch and a home indicator take. */
export const SafeArea = (props: ViewProps) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics} {...props} />
);
