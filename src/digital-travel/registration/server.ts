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

const askTravelState = async () => {
  const answer = await getApolloClient().query<TravelStateQuery>({
    query: TravelStateDocument,
    fetchPolicy: 'network-only',
  });
  return answer.data.travelState;
};

type State = Awaited<ReturnType<typeof askTravelState>>;

const send = async (input: BoardingEventInput) => {
  const { data } = await getApolloClient().mutate<RegisterBoardingEventMutation>({
    mutation: RegisterBoardingEventDocument,
    variables: { input },
  });
  return data?.registerBoardingEvent;
};

const isOtherBoarding = (one: State, other: State) =>
  one?.qrCode !== other?.qrCode || one?.context?.tripId !== other?.context?.tripId;

/** How many boardings this run of the app has begun, and how many of them wait for their answer. */
let begun = 0;
let awaited = 0;

/** Rejects unless the traveller is on board. When the answer is lost, it is looked up whether they are. */
export const registerBoarding = async (input: BoardingEventInput) => {
  begun += 1;
  awaited += 1;
  const before = knownTravelState();
  let state: State;
  try {
    state = await send(input);
  } catch (error) {
    if (!isNetworkError(error)) throw error;
    state = await askTravelState();
    if (!isOtherBoarding(state, before)) throw error;
  } finally {
    awaited -= 1;
  }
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
  getApolloClient().writeQuery<TravelStateQuery>({ query: TravelStateDocument, data: { travelState } });
};
