import type { TypedDocumentNode } from '@apollo/client/core';
import { getApolloClient } from '@/backend/apollo';
import {
  NearbyStopsDocument,
  NearbyStopsWithPassagesDocument,
  type NearbyStopsInput,
} from '@/backend/graphqlOperations';

const fetcher =
  <Data, Name extends keyof Data>(query: TypedDocumentNode<Data, { input: NearbyStopsInput }>, name: Name) =>
  async (
    lt: number,
    ln: number,
    radius: number,
    fetchClosestStopGroup = false,
  ): Promise<Data[Name] | undefined> => {
    const { data } = await getApolloClient().query({
      query,
      variables: { input: { lt, ln, radius, fetchClosestStopGroup } },
      fetchPolicy: 'no-cache',
    });
    return data?.[name];
  };

/** The stops within this radius in metres, nearest first. */
export const fetchNearbyStops = fetcher(NearbyStopsDocument, 'nearbyStops');

/** Also returns each stop's next departures. */
export const fetchNearbyStopsWithPassages = fetcher(
  NearbyStopsWithPassagesDocument,
  'nearbyStopsWithPassages',
);
