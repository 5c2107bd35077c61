import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Transport } from '@/backend/graphqlOperations';
import { CheckYellow } from '@/shared/moreIcons';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';
import { t } from '@/utils/translate';
import { WALKING_SPEED_KEYS } from '../routeplannerConstants';
import { TransportsIcon } from '../icons/TransportsIcon';
import { useTravelTint, Walk } from '../icons/travelIcons';
import type { WalkingSpeed } from '../types';
import { switchA11yProps, transportName } from './switchA11yProps';

const Row = styled(Touchable)<{ $isSelected?: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 52px;
  padding: 8px 12px;
  border-radius: 8px;
  border: 2px solid
    ${({ theme: { routeplanner }, $isSelected }) =>
      routeplanner.routeOptions.tile[$isSelected ? 'selectedBorder' : 'border']};
  background-color: ${({ theme }) => theme.routeplanner.routeOptions.tile.background};
`;

const Name = ({ children }: { children: ReactNode }) => <Text style={{ flex: 1 }}>{children}</Text>;

interface TransportRowProps {
  transport: Transport;
  isSelected: boolean;
  onPress: () => void;
}

export const TransportRow = ({ transport, isSelected, onPress }: TransportRowProps) => (
  <Row {...switchA11yProps(transport, isSelected)} onPress={onPress}>
    <TransportsIcon travelType={transport} />
    <Name>{transportName(transport)}</Name>
    <SettingsSwitch value={isSelected} onValueChange={onPress} />
  </Row>
);

interface SpeedRowProps {
  speed: WalkingSpeed;
  isSelected: boolean;
  onPress: () => void;
}

export const SpeedRow = ({ speed, isSelected, onPress }: SpeedRowProps) => (
  <Row
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected }}
    accessibilityLabel={t(WALKING_SPEED_KEYS[speed])}
    onPress={onPress}
    $isSelected={isSelected}
  >
    <Walk tintColor={useTravelTint()} style={{ width: 20, height: 20 }} />
    <Name>{t(WALKING_SPEED_KEYS[speed])}</Name>
    {isSelected && <CheckYellow large />}
  </Row>
);
