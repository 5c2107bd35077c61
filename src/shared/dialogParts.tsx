import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { Text } from './Text';

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
});

interface BandProps {
  height: number;
  /** Pale yellow in both themes, to match the pictures that don't cover it. */
  color?: string;
  children: ReactNode;
}

/**
 * The picture above a dialog's text. With large letters it is lower, so that there is room for the text: in a browser,
 * `prepareLook.web.ts` does that.
 */
export const Band = ({ height, color = '#fff8de', children }: BandProps) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View
      {...{ dataSet: { band: '' } }}
      style={[styles.band, { height: height / Math.max(1, fontScale), backgroundColor: color }]}
    >
      {children}
    </View>
  );
};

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
