import { isLoggedIn } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { WidgetsDocument } from '@/backend/graphqlOperations';
import { askForFirstPassages } from '@/signs/firstPassages';
import { getState } from '@/store/storeRef';
import { isPresent } from '@/utils/typeGuards';
import { getWidgetsInput } from '@/widgets/getWidgetsInput';
import { widgetsSelectors } from '@/widgets/store';
import { amountOf } from './widgets/favoriteWidgetConfig';

/** Requests the departures at favorite stops before the home screen is rendered. */
export const askForFirstDepartures = async () => {
  const configs = widgetsSelectors.getWidgetConfigs(getState());
  const widget = configs?.find(({ type }) => type === 'FAVORITE_STOPS_WIDGET');
  if (!widget?.includePassages || !isLoggedIn()) return;
  const variables = { input: getWidgetsInput(configs) };
  const known = getApolloClient().readQuery({ query: WidgetsDocument, variables }, true);
  const stops = known?.widgets?.favoriteStopsWidgets?.find(({ id }) => id === widget.id)?.data ?? [];
  const ids = stops.map(({ stop }) => stop?.id).filter(isPresent);
  if (ids.length) await askForFirstPassages(ids.slice(0, amountOf(widget.numberOfStops)));
};
