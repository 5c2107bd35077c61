import { StyleSheet, View } from 'react-native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { RouteMap } from './RouteMap';

const noJourney: RouteResult = { id: '', routeIsPossible: true };

/** Beside the results of a wide window: the journey that the traveller points at. */
export const PlannerMap = ({ route = noJourney }: { route?: RouteResult }) => (
  <View style={StyleSheet.absoluteFill}>
    <RouteMap isUncovered route={route} panelState="CLOSED" />
  </View>
);
