import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Text } from '@/shared/Text';

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Line = styled.View`
  flex: 1;
  height: 1px;
  background-color: ${({ theme }) => theme.separator};
`;

export const SettingsSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 16 }}>
    <Heading>
      <Text bold accessibilityRole="header" style={{ flexShrink: 1 }}>
        {title}
      </Text>
      <Line />
    </Heading>
    {children}
  </View>
);
