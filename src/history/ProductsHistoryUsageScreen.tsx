import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import { CloseModalButton } from '@/shared/CloseModalButton';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { HistoricalProductUsageCard } from './list/HistoricalProductUsageCard';
import { MonthHeader, monthName } from './list/MonthHeader';

/** The times at which a ticket was used. */
export const ProductsHistoryUsageScreen = ({ navigation, route }: ScreenProps<'ProductsHistoryUsage'>) => {
  useLayoutEffect(() => navigation.setOptions({ headerLeft: () => <CloseModalButton /> }), [navigation]);
  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={[columnWith(24), { paddingBottom: 16 }]}>
        {route.params.usage.map(({ year, months }) => (
          <TicketsCollapsibleSection key={year} expanded title={String(year)}>
            {months?.flatMap(({ month, usage }) => [
              <MonthHeader key={month} month={monthName(month)} count={usage?.length ?? 0} />,
              ...(usage ?? []).map(ride => <HistoricalProductUsageCard key={ride.id} usage={ride} />),
            ])}
          </TicketsCollapsibleSection>
        ))}
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
