import type { ViewProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** With the initial insets, so that the first render already has the right padding. */
export const SafeArea = (props: ViewProps) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics} {...props} />
);
