import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { useTheme } from 'styled-components/native';
import { dark } from './theme';

const nothing = { top: 0, right: 0, bottom: 0, left: 0 };

const BetweenBars = ({ children }: { children?: ReactNode }) => {
  const theme = useTheme();
  const frame = useSafeAreaFrame();
  const { top, right, bottom, left } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, backgroundColor: theme.tabBar.background }}>
      {/* The status bar has light icons in both themes. */}
      <View style={{ height: top, backgroundColor: dark.header.background }} />
      <KeyboardAvoidingView
        behavior="padding"
        style={{ flex: 1, marginRight: right, marginBottom: bottom, marginLeft: left }}
      >
        <SafeAreaProvider initialMetrics={{ frame, insets: nothing }}>{children}</SafeAreaProvider>
      </KeyboardAvoidingView>
    </View>
  );
};

/** Android draws apps below the system bars and the keyboard: the padding makes the app end where they begin. */
export const SafeArea = ({ children, ...props }: ViewProps) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics} {...props}>
    <BetweenBars>{children}</BetweenBars>
  </SafeAreaProvider>
);
