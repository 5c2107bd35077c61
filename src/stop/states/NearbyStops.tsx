import { View } from 'react-native';
import { useNearbyStopsQuery, type Stop } from '@/backend/graphqlOperations';
import { Card } from '@/shared/Card';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { StopCard } from '@/signs/StopCard';
import { StopSkeleton } from '@/signs/StopSkeleton';

interface Props {
  stop: Stop;
  date: Date;
}

const RADIUS = 500;

/** The other stops within a short walk of one that is gone. */
export const NearbyStops = ({ stop, date }: Props) => {
  const { data, loading, error, refetch } = useNearbyStopsQuery({
    variables: {
      input: {
        ln: stop.coordinate?.ln ?? 0,
        lt: stop.coordinate?.lt ?? 0,
        radius: RADIUS,
        date: date.toISOString(),
      },
    },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  if (loading && !data) return [0, 1, 2, 3].map(index => <StopSkeleton key={index} />);
  if (error) {
    return (
      <Card>
        <ErrorNotice
          error="bad-request"
          title={t('error_title')}
          showIcon={false}
          fullWidth
          retry={() => void refetch()}
        />
      </Card>
    );
  }
  const others = data?.nearbyStops?.filter(({ id }) => id !== stop.id) ?? [];
  if (!others.length) {
    return (
      <Card style={{ padding: 16, marginBottom: 12 }}>
        <Text>{t('no_stops_nearby_removed_stop')}</Text>
      </Card>
    );
  }
  return (
    <View>
      {others.map(other => (
        <StopCard key={other.id} stop={other} isNearby stopDistanceReference={stop} bottomMargin={12} />
      ))}
    </View>
  );
};
