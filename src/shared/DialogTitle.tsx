import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { Text } from './Text';

/** What a `Dialog.Header` says, heard first by screen readers. */
export const DialogTitle = ({ children }: { children: ReactNode }) => (
  <View style={{ padding: 16, paddingBottom: 0 }}>
    <AccessibilityFocuser>
      <Text XL bold accessibilityRole="header">
        {children}
      </Text>
    </AccessibilityFocuser>
  </View>
);
