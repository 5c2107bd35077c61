import { ApolloError } from '@apollo/client/errors';
import { getFirstErrorCode } from '@/backend/graphqlErrorCodes';
import { isFeatureEnabled } from '@/store/featureToggles';
import { getState } from '@/store/storeRef';
import { captureException, logEvent } from '@/telemetry/analytics';
import { ScanError } from './cardData';

const UNKNOWN = 'SUBSCRIPTIONS_GENERAL_UNKNOWN_ERROR';
const NOT_FOUND = 'SUBSCRIPTIONS_PIVEX_NOT_FOUND';
const NRN_NEEDED = 'SUBSCRIPTIONS_NRN_NEEDED';

/** Only the type of the error is reported, since its message can contain data from the card. */
const factsOf = (error: unknown) => {
  const { networkError } = Object(error) as { networkError?: unknown };
  const { name, code } = Object(networkError ?? error) as { name?: unknown; code?: unknown };
  return { name: String(name), ...(typeof code === 'string' && { code }) };
};

const issuerOf = (cardProvider: string) => {
  const name = cardProvider.toLowerCase().replace(/\s/g, '');
  return { isOwn: name.includes('ravelo'), isRailway: /zerl|zerc/.test(name) };
};

/** Adjusts the server's code: a national register number is only used for cards of the railway. */
const codeFor = (code: string, cardProvider: string) => {
  const { isOwn, isRailway } = issuerOf(cardProvider);
  const known = code === NRN_NEEDED && !isRailway ? NOT_FOUND : code;
  return known === NOT_FOUND && isOwn ? 'SUBSCRIPTIONS_RAVELO_PIVEX_NOT_FOUND' : known;
};

const reportOther = (error: unknown) => {
  const event = 'PIVEX_NFC_LINK_FAIL_OTHER';
  const facts = factsOf(error);
  void logEvent(event, { error: facts });
  if (!isFeatureEnabled('pivex_nfc_errors_to_sentry')(getState())) return;
  const report = Object.assign(new Error(facts.code ?? facts.name), { name: facts.name });
  void captureException(report, { tags: { event } });
};

/** The error code to show if a scanned card couldn't be linked. */
export const handleLinkSubscriptionError = (error: unknown, cardProvider: string): string => {
  if (!error) return UNKNOWN;
  if (error instanceof ScanError) return error.name;
  const { graphQLErrors = [], networkError } = error instanceof ApolloError ? error : {};
  if (!graphQLErrors.length && networkError) {
    void logEvent('PIVEX_NFC_LINK_FAIL_NETWORK_ERROR', { error: factsOf(error) });
    return 'SUBSCRIPTIONS_SERVICE_UNAVAILABLE';
  }
  if (!graphQLErrors.length) {
    reportOther(error);
    return UNKNOWN;
  }
  const code = codeFor(getFirstErrorCode(error) ?? UNKNOWN, cardProvider);
  void logEvent('PIVEX_NFC_LINK_FAIL_GRAPHQL', { error: code });
  return code;
};
