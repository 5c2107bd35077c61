import { ScrollView } from 'react-native';
import { useStopQuery, useStopTimetableQuery } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Text, Title } from '@/shared/Text';

/** What a stop shows until its own screen is there. */
export const DeparturesScreen = ({ route }: ScreenProps<'Stop'>) => {
  const input = { stopId: route.params.halteNummer };
  const { data: stop } = useStopQuery({ variables: { input } });
  const { data, error } = useStopTimetableQuery({ variables: { input } });
  return (
    <NonCenteredSceneContainer>
      <ScrollView>
        <Title>{stop?.stop?.name}</Title>
        {error && <Text>{error.message}</Text>}
        {data?.stopTimetable?.passages?.map(({ rideId, line, planned }) => (
          <Text key={rideId}>
            {line?.numberPublic} {line?.destination} {planned?.departure}
          </Text>
        ))}
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
