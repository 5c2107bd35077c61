import { StyleSheet, View } from 'react-native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { RouteMap } from './RouteMap';

const noJourney: RouteResult = { id: '', routeIsPossible: true };

/** In a wide window, beside the results: the route that the traveller points at. */
export const PlannerMap = ({ route = noJourney }: { route?: RouteResult }) => (
  <View style={StyleSheet.absoluteFill}>
    <RouteMap isUncovered route={route} panelState="CLOSED" />
  </View>
);
