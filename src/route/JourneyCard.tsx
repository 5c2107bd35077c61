import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { Transport } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import { translateRouteTransport } from '@/signs/vehicleTypeTranslation';
import { withColon } from '@/utils/grammar';
import { t } from '@/utils/translate';
import { TransportsIcon } from './icons/TransportsIcon';

interface Journey {
  departure: string;
  arrival: string;
  transports: Transport[];
}

const Ends = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Names = styled.View`
  flex: 1;
`;

const End = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const Ring = styled.View`
  width: 16px;
  height: 16px;
  border-radius: 8px;
  border: 4px solid ${({ theme }) => theme.routeplanner.item.route.color};
  background-color: ${({ theme }) => theme.card.background};
`;

/** Between the two ends. */
const GAP = 13;

/** One half of the line that connects the two rings, behind them. */
const Connector = styled.View<{ $isUpper: boolean }>`
  position: absolute;
  left: 6px;
  ${({ $isUpper }) => ($isUpper ? 'top: 50%; bottom: 0;' : `top: -${GAP}px; bottom: 50%;`)}
  width: 4px;
  background-color: ${({ theme }) => theme.routeplanner.item.route.color};
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.announcements.separator};
`;

const Means = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: 4px;
`;

/** The card's label for screen readers. */
export const journeyA11yProps = ({ departure, arrival, transports }: Journey) => ({
  accessibilityLabel: t('acc_favorite_route', {
    departure,
    arrival,
    transportTypes: transports.map(translateRouteTransport).join(','),
  }),
  accessibilityHint: t('favorite_route_acc_hint'),
});

/** Departure, arrival and transports of a stored route. Children are placed at the upper right. */
export const JourneyCard = ({
  departure,
  arrival,
  transports,
  children,
}: Journey & { children?: ReactNode }) => (
  <View style={{ gap: 8 }}>
    <Ends>
      <Names>
        {[departure, arrival].map((name, index) => (
          <End key={index} style={{ marginTop: index * GAP }}>
            <Connector $isUpper={index === 0} />
            <Ring />
            <Text style={{ flex: 1 }}>{name}</Text>
          </End>
        ))}
      </Names>
      {children}
    </Ends>
    <Separator />
    <Means>
      <Text>{withColon(t('favorite_route_form_transport'))}</Text>
      {transports.map(transport => (
        <TransportsIcon key={transport} travelType={transport} />
      ))}
    </Means>
  </View>
);
