import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { useStopAlternativesQuery, useStopDetourLinesQuery, type Line } from '@/backend/graphqlOperations';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { LineCard } from '@/signs/LineCard';
import { LineSkeleton } from '@/signs/LineSkeleton';
import { StopCard } from '@/signs/StopCard';
import { StopSkeleton } from '@/signs/StopSkeleton';
import { useOpenStop } from '@/signs/useOpenStop';
import { t } from '@/utils/translate';
import { Outcome } from './parts/Outcome';
import { SubjectBar } from './parts/SubjectBar';

const body = { ...columnWith(16), padding: 16 };

const Question = styled(Text)`
  margin-bottom: 16px;
`;

const three = [0, 1, 2];

/** Chooses one of the lines that skip a stop because of a detour. */
export const SelectLineForAlternativesScreen = ({ route }: ScreenProps<'SelectLineForAlternatives'>) => {
  const { stop, timestamp, detour } = route.params;
  const navigate = useNavigate();
  const { data, loading, error, refetch } = useStopDetourLinesQuery({
    variables: { input: { stopId: stop.id, detourId: detour.id, ...(timestamp && { timestamp }) } },
    notifyOnNetworkStatusChange: true,
  });
  const choose = (line: Line) => navigate(Screens.ALTERNATIVE_STOPS, { stop, line, timestamp });
  return (
    <NonCenteredSceneContainer>
      <ScrollView>
        <SubjectBar stop={stop} />
        <View style={body}>
          <Question>{t('select_line_for_alternatives')}</Question>
          <Outcome
            items={data?.linesForStopAndDetour?.lines}
            isLoading={loading}
            hasFailed={!!error}
            skeleton={three.map(index => (
              <LineSkeleton key={index} />
            ))}
            empty="select_line_for_alternatives_no_data"
            error="server-error"
            onTryAgain={refetch}
          >
            {lines =>
              lines.map((line, index) => (
                <LineCard key={line.id} line={line} isLast={index === lines.length - 1} onPress={choose} />
              ))
            }
          </Outcome>
        </View>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};

/** Alternatives for a stop that a line skips. */
export const AlternativeStopsScreen = ({ route }: ScreenProps<'AlternativeStops'>) => {
  const { stop, line, timestamp } = route.params;
  const openStop = useOpenStop();
  const { data, loading, error, refetch } = useStopAlternativesQuery({
    variables: { input: { stopId: stop.id, lineId: line.id, ...(timestamp && { timestamp }) } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  return (
    <NonCenteredSceneContainer>
      <ScrollView>
        <SubjectBar line={line} />
        <View style={body}>
          <Question>{t('alternative_stops_description')}</Question>
          <Outcome
            items={data?.stopAlternatives?.stops}
            isLoading={loading}
            hasFailed={!!error}
            skeleton={three.map(index => (
              <StopSkeleton key={index} />
            ))}
            empty="alternative_stops_no_alternatives_found"
            error="server-error"
            onTryAgain={refetch}
          >
            {stops =>
              stops.map(other => (
                <StopCard
                  key={other.id}
                  isNearby
                  stop={other}
                  onPress={openStop}
                  stopDistanceReference={stop}
                />
              ))
            }
          </Outcome>
        </View>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
