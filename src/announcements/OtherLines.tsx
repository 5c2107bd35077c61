import { View } from 'react-native';
import { useAlternativeAndReplacementLinesQuery, type Line } from '@/backend/graphqlOperations';
import { Text } from '@/shared/Text';
import { LineCard } from '@/signs/LineCard';
import { LineSkeleton } from '@/signs/LineSkeleton';
import { useOpenLine } from '@/signs/useOpenLine';
import { t, type TextKey } from '@/utils/translate';
import { Outcome } from './parts/Outcome';

interface Props {
  line: Line;
  /** ISO 8601; by default now. */
  date?: string | null;
}

const Title = ({ text }: { text: TextKey }) => (
  <Text bold accessibilityRole="header" style={{ marginBottom: 12 }}>
    {t(text)}
  </Text>
);

/** The lines that replace a removed one, and those with a similar route. */
export const OtherLines = ({ line, date }: Props) => {
  const { data, loading, error, refetch } = useAlternativeAndReplacementLinesQuery({
    variables: { input: { lineId: line.id, timestamp: date } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const { replacements, alternatives } = data?.alternativeAndReplacementLines ?? {};
  const openLine = useOpenLine();
  const cardsOf = (lines: Line[]) =>
    lines.map((line, index) => (
      <LineCard key={line.id} line={line} isLast={index === lines.length - 1} onPress={openLine} />
    ));
  const hasReplacements = !!replacements?.length;
  return (
    <>
      {hasReplacements && (
        <View>
          <Title text="remove_line_event_replacement_lines" />
          {cardsOf(replacements)}
        </View>
      )}
      {(!!alternatives?.length || !hasReplacements) && (
        <View>
          <Title text="remove_line_event_alternative_lines" />
          <Outcome
            items={alternatives}
            isLoading={loading}
            hasFailed={!!error}
            skeleton={[0, 1, 2, 3].map(index => (
              <LineSkeleton key={index} />
            ))}
            empty="remove_line_event_alternative_lines_empty_state"
            error={{ code: 'bad-request' }}
            errorTitle="error_title"
            onTryAgain={refetch}
          >
            {cardsOf}
          </Outcome>
        </View>
      )}
    </>
  );
};
