import styled from 'styled-components/native';
import type { Transport } from '@/backend/graphqlOperations';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { Text } from '@/shared/Text';
import { Touchable } from '@/shared/Touchable';
import { switchA11yProps, transportName } from './options/switchA11yProps';
import { ALL_DEFAULT_TRANSPORTS } from './routeplannerConstants';
import { TransportsIcon } from './icons/TransportsIcon';

interface Props {
  enabled?: boolean;
  selectedTransports: Transport[];
  onTransportPressed: (transport: Transport) => void;
}

const Tiles = styled.View`
  flex-flow: row wrap;
  gap: 4px;
`;

const Tile = styled(Touchable)`
  flex: 1;
  min-width: 56px;
  align-items: center;
  gap: 6px;
  padding: 12px 2px;
  border-radius: 8px;
  border: 2px solid ${({ theme }) => theme.routeplanner.routeOptions.tile.border};
  background-color: ${({ theme }) => theme.routeplanner.routeOptions.tile.background};
`;

/** Switches for bus, train, tram and metro. */
export const RouteTransportTypePicker = ({
  enabled: isEnabled = true,
  selectedTransports,
  onTransportPressed,
}: Props) => (
  <Tiles>
    {ALL_DEFAULT_TRANSPORTS.map(transport => {
      const isSelected = selectedTransports.includes(transport);
      const press = () => onTransportPressed(transport);
      return (
        <Tile
          key={transport}
          {...switchA11yProps(transport, isSelected)}
          disabled={!isEnabled}
          onPress={press}
        >
          <TransportsIcon travelType={transport} />
          <Text small numberOfLines={1} maxFontSizeMultiplier={1.25}>
            {transportName(transport)}
          </Text>
          <SettingsSwitch value={isSelected} disabled={!isEnabled} onValueChange={press} />
        </Tile>
      );
    })}
  </Tiles>
);
