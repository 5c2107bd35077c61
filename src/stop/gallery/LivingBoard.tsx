import { print } from 'graphql';
import { useDeferredValue, useEffect, useState } from 'react';
import { View } from 'react-native';
import { StopTimetableDocument, type StopPassage } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { request } from '@/utils/http';
import { Departure } from '@/signs/Departure';

const fetchBoard = async (): Promise<StopPassage[]> => {
  const input = { stopId: '303011', date: new Date().toISOString(), fetchReason: 'INITIAL' };
  const { text } = await request('/graphql', {
    method: 'POST',
    timeout: 10_000,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ query: print(StopTimetableDocument), variables: { input } }),
  });
  return JSON.parse(text).data.stopTimetable.passages;
};

/** The current departures of the busiest stop in the local network: forty rows, for measuring a refresh. */
export const LivingBoard = () => {
  const [passages, setPassages] = useState<StopPassage[]>([]);
  const shown = useDeferredValue(passages);
  const refresh = () => void fetchBoard().then(board => setPassages(board.slice(0, 40)));
  useEffect(refresh, []);
  return (
    <View style={{ width: '100%', gap: 8 }}>
      <Button text="Refresh" onPress={refresh} />
      {shown.map(departure => (
        <Departure key={`${departure.rideId} ${departure.planned?.departure}`} departure={departure} />
      ))}
    </View>
  );
};
