import type { RouteResult } from '@/backend/graphqlOperations';
import { CaretRight } from '@/shared/moreIcons';
import { Text, type SizeProps, type WeightProps } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';
import { DayContainer, DiversionsRow } from './routeSummaryStyles';
import { useTravelTint } from '../icons/travelIcons';

type RouteTimes = Pick<RouteResult, 'departureTimestamp' | 'arrivalTimestamp'>;

const Clock = ({ time }: { time?: string | null }) => (
  <Text large bold maxFontSizeMultiplier={1.75}>
    {time && format(time, 'H:mm')}
  </Text>
);

export const Times = ({ departureTimestamp, arrivalTimestamp }: RouteTimes) => {
  const tintColor = useTravelTint();
  return (
    <>
      <Clock time={departureTimestamp} />
      <CaretRight tintColor={tintColor} style={{ top: 1 }} />
      <Clock time={arrivalTimestamp} />
    </>
  );
};

interface DayProps extends SizeProps, WeightProps {
  route: RouteTimes;
}

/** The day, if the route leaves on another one than searched for. */
export const DayLabel = ({ route: { departureTimestamp }, ...look }: DayProps) =>
  departureTimestamp && (
    <DayContainer>
      <Text {...look} maxFontSizeMultiplier={2} color="routeplanner.routeResult.day.text">
        {format(departureTimestamp, 'cccccc dd/MM', { locale: getLocaleForCurrent() })}
      </Text>
    </DayContainer>
  );

export const Disrupted = () => (
  <DiversionsRow>
    <Text mini medium color="routeplanner.routeResult.errorText">
      {t('route_disrupted')}
    </Text>
  </DiversionsRow>
);
