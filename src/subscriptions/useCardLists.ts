import { SubscriptionsByCardDocument } from '@/backend/graphqlOperations';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';

/** What the tab asks its list with; everybody else asks without. */
export const useCardsVariables = () => {
  const includeAbtContracts = useAppSelector(isFeatureEnabled('enable_abt_contracts'));
  return { input: { includeAbtContracts } };
};

/** The cache keeps the list once for each way of asking. Whatever changes the cards renews both. */
export const useCardLists = () => [
  { query: SubscriptionsByCardDocument },
  { query: SubscriptionsByCardDocument, variables: useCardsVariables() },
];
