import { getAuth0Id } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import {
  RegisterBoardingEventDocument,
  ReportBeaconScanDocument,
  TravelStateDocument,
  type BeaconScanInput,
  type BoardingEventInput,
  type RegisterBoardingEventMutation,
  type ReportBeaconScanMutation,
  type TravelStateQuery,
} from '@/backend/graphqlOperations';
import { isNetworkError } from '@/backend/isNetworkError';

/** What the app knows already, without asking. */
export const knownTravelState = () =>
  getApolloClient().readQuery<TravelStateQuery>({ query: TravelStateDocument })?.travelState;

type State = TravelStateQuery['travelState'];

const keep = (travelState: State) =>
  void getApolloClient().writeQuery<TravelStateQuery>({ query: TravelStateDocument, data: { travelState } });

const askTravelState = async () => {
  const answer = await getApolloClient().query<TravelStateQuery>({
    query: TravelStateDocument,
    fetchPolicy: 'network-only',
  });
  return answer.data.travelState;
};

const send = async (input: BoardingEventInput) => {
  const { data } = await getApolloClient().mutate<RegisterBoardingEventMutation>({
    mutation: RegisterBoardingEventDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  return data?.registerBoardingEvent;
};

const isOtherBoarding = (one: State, other: State) =>
  one?.qrCode !== other?.qrCode || one?.context?.tripId !== other?.context?.tripId;

/** How many boardings this run of the app has begun, and how many of them wait for their answer. */
let begun = 0;
let awaited = 0;

/**
 * Rejects unless the traveller is on board. When the answer is lost, it is looked up whether they are.
 * Nothing comes back when it is no longer theirs: they have signed out, or boarded another vehicle since.
 */
export const registerBoarding = async (input: BoardingEventInput) => {
  const [traveller, isSecond] = [getAuth0Id(), awaited > 0];
  const hasLeft = () => getAuth0Id() !== traveller;
  begun += 1;
  awaited += 1;
  const number = begun;
  const before = knownTravelState();
  let state: State;
  try {
    state = await send(input);
  } catch (error) {
    if (hasLeft()) return undefined;
    if (!isNetworkError(error)) throw error;
    state = await askTravelState();
    if (!isOtherBoarding(state, before)) throw error;
  } finally {
    awaited -= 1;
  }
  if (hasLeft()) return undefined;
  if (isSecond || begun !== number) {
    // Answers come in any order: only the company knows which of the two boardings was the last.
    const last = await askTravelState().catch(() => (begun === number ? state : undefined));
    if (hasLeft() || isOtherBoarding(last, state)) return undefined;
  }
  if (state) keep(state);
  if (!state?.isTravelling) throw new Error('The boarding was refused');
  return state;
};

/** Tells what is heard while the traveller still looks for their vehicle. Nobody waits for it. */
export const reportScan = async (input: BeaconScanInput) => {
  const [isBoarding, boardings, traveller] = [awaited > 0, begun, getAuth0Id()];
  const { data } = await getApolloClient().mutate<ReportBeaconScanMutation>({
    mutation: ReportBeaconScanDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  const travelState = data?.reportBeaconScan;
  // Beside a boarding, or for somebody who has left since, it tells of the past.
  if (!travelState || isBoarding || begun !== boardings || getAuth0Id() !== traveller) return;
  keep(travelState);
};
