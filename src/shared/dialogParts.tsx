import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { Text } from './Text';

/** Pale yellow in both themes, to match the pictures. */
export const Band = styled.View`
  align-items: center;
  justify-content: center;
  border-top-left-radius: 8px;
  border-top-right-radius: 8px;
  background-color: #fff8de;
`;

/** Screen readers start with it. */
export const Heading = ({ children }: { children: ReactNode }) => (
  <AccessibilityFocuser style={{ marginBottom: 8 }}>
    <Text large bold accessibilityRole="header">
      {children}
    </Text>
  </AccessibilityFocuser>
);

const Dot = styled.View`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.bullet.background};
`;

export const BulletRow = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
    <Dot />
    <Text light style={{ flex: 1 }}>
      {children}
    </Text>
  </View>
);
