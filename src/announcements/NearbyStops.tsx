import { useNearbyStopsQuery, type Stop } from '@/backend/graphqlOperations';
import { StopCard } from '@/signs/StopCard';
import { StopSkeleton } from '@/signs/StopSkeleton';
import { useOpenStop } from '@/signs/useOpenStop';
import { Outcome } from './parts/Outcome';

interface Props {
  stop: Stop;
  /** ISO 8601; by default now. */
  date?: string | null;
}

const RADIUS = 500;

/** Other stops within walking distance of a removed one. */
export const NearbyStops = ({ stop, date }: Props) => {
  const openStop = useOpenStop();
  const { lt = 0, ln = 0 } = stop.coordinate ?? {};
  const { data, loading, error, refetch } = useNearbyStopsQuery({
    variables: { input: { ln, lt, radius: RADIUS, date } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  return (
    <Outcome
      items={data?.nearbyStops?.filter(({ id }) => id !== stop.id)}
      isLoading={loading}
      hasFailed={!!error}
      skeleton={[0, 1, 2, 3].map(index => (
        <StopSkeleton key={index} />
      ))}
      empty="no_stops_nearby_removed_stop"
      error={{ code: 'bad-request' }}
      errorTitle="error_title"
      onTryAgain={refetch}
    >
      {stops =>
        stops.map(other => (
          <StopCard key={other.id} isNearby stop={other} onPress={openStop} stopDistanceReference={stop} />
        ))
      }
    </Outcome>
  );
};
