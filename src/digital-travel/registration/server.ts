import { getAuth0Id } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import {
  RegisterBoardingEventDocument,
  ReportBeaconScanDocument,
  TravelStateDocument,
  type BeaconScanInput,
  type BoardingEventInput,
  type TravelStateQuery,
} from '@/backend/graphqlOperations';
import { isRefusal } from '@/backend/isRefusal';
import { NetworkCheck } from '@/device/network';
import { untilAnswered } from '@/utils/untilAnswered';

/** From the cache, without a request. */
export const knownTravelState = () =>
  getApolloClient().readQuery({ query: TravelStateDocument })?.travelState;

type State = TravelStateQuery['travelState'];

const keep = (travelState: State) =>
  void getApolloClient().writeQuery({ query: TravelStateDocument, data: { travelState } });

const askTravelState = async () => {
  const answer = await getApolloClient().query({
    query: TravelStateDocument,
    fetchPolicy: 'network-only',
  });
  return answer.data.travelState;
};

const send = async (input: BoardingEventInput) => {
  const { data } = await getApolloClient().mutate({
    mutation: RegisterBoardingEventDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  return data?.registerBoardingEvent;
};

const isOtherBoarding = (one: State, other: State) =>
  one?.qrCode !== other?.qrCode || one?.context?.tripId !== other?.context?.tripId;

/** The number of boardings in this run, and of those without an answer yet. */
let begun = 0;
let awaited = 0;

/**
 * Registers a boarding; rejects if it has failed. Without a clear answer the travel state is fetched to find out.
 * Returns undefined if the result is outdated, because the traveller has signed out or boarded another vehicle.
 */
export const registerBoarding = async (input: BoardingEventInput) => {
  // Without a connection nothing is sent, so there is nothing to look up.
  if (!(await NetworkCheck.getCurrentState())) throw new Error('The phone is offline');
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
    if (isRefusal(error)) throw error;
    state = await untilAnswered(askTravelState);
    if (!hasLeft() && !isOtherBoarding(state, before)) throw error;
  } finally {
    awaited -= 1;
  }
  if (hasLeft()) return undefined;
  if (isSecond || begun !== number) {
    // The answers of two boardings can arrive in any order, so the server is asked which one is current.
    const last = await askTravelState().catch(() => (begun === number ? state : undefined));
    if (hasLeft() || isOtherBoarding(last, state)) return undefined;
  }
  if (state) keep(state);
  if (!state?.isTravelling) throw new Error('The boarding was refused');
  return state;
};

/** Reports the received beacons while the traveller is searching for a vehicle. Its result isn't awaited. */
export const reportScan = async (input: BeaconScanInput) => {
  const [isBoarding, boardings, traveller] = [awaited > 0, begun, getAuth0Id()];
  const { data } = await getApolloClient().mutate({
    mutation: ReportBeaconScanDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  const travelState = data?.reportBeaconScan;
  // Outdated if a boarding was registered or the account has changed meanwhile.
  if (!travelState || isBoarding || begun !== boardings || getAuth0Id() !== traveller) return;
  keep(travelState);
};
