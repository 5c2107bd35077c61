import type { DocumentNode } from '@apollo/client/core';
import { getApolloClient } from '@/backend/apollo';
import {
  NearbyStopsDocument,
  NearbyStopsWithPassagesDocument,
  type NearbyStopsInput,
  type NearbyStopsQuery,
  type NearbyStopsWithPassagesQuery,
} from '@/backend/graphqlOperations';

const fetcher =
  <Data, Name extends keyof Data>(query: DocumentNode, name: Name) =>
  async (
    lt: number,
    ln: number,
    radius: number,
    fetchClosestStopGroup = false,
  ): Promise<Data[Name] | undefined> => {
    const { data } = await getApolloClient().query<Data, { input: NearbyStopsInput }>({
      query,
      variables: { input: { lt, ln, radius, fetchClosestStopGroup } },
      fetchPolicy: 'no-cache',
    });
    return data?.[name];
  };

/** The stops within this radius in metres, nearest first. */
export const fetchNearbyStops = fetcher<NearbyStopsQuery, 'nearbyStops'>(NearbyStopsDocument, 'nearbyStops');

/** Also returns each stop's next departures. */
export const fetchNearbyStopsWithPassages = fetcher<NearbyStopsWithPassagesQuery, 'nearbyStopsWithPassages'>(
  NearbyStopsWithPassagesDocument,
  'nearbyStopsWithPassages',
);
