import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { Text } from './Text';

/** The title in a `Dialog.Header`. Screen readers start with it. */
export const DialogTitle = ({ children }: { children: ReactNode }) => (
  <View style={{ padding: 16, paddingBottom: 0 }}>
    <AccessibilityFocuser>
      <Text XL bold accessibilityRole="header">
        {children}
      </Text>
    </AccessibilityFocuser>
  </View>
);
