import { SubscriptionsByCardDocument } from '@/backend/graphqlOperations';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';

/** Only the tab's query has these variables; all others have none. */
export const useCardsVariables = () => {
  const includeAbtContracts = useAppSelector(isFeatureEnabled('enable_abt_contracts'));
  return { input: { includeAbtContracts } };
};

/** The cache has a list for each set of variables, so a change must refetch both. */
export const useCardLists = () => [
  { query: SubscriptionsByCardDocument },
  { query: SubscriptionsByCardDocument, variables: useCardsVariables() },
];
