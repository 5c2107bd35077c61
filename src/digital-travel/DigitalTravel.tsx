import { useEffect } from 'react';
import { View } from 'react-native';
import type { BoardingEventType, TravelState } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useAppDispatch } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { widgetsActions } from '@/widgets/store';
import { RegisterBoardingButton } from './card/RegisterBoardingButton';
import { TravelStateCard } from './card/TravelStateCard';
import { useDigitalTravel } from './DigitalTravelContext';

interface Props {
  travelState: { data?: { travelState?: TravelState | null } };
  /** For the home screen; else it is above the smart cards. */
  showAsWidget?: boolean;
}

/** Shows the current boarding, or the button to board. For screens without a certain stop or ride. */
export const DigitalTravel = ({ travelState, showAsWidget = false }: Props) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const { travelWithModal, checkIfBluetoothOk } = useDigitalTravel();
  const state = travelState.data?.travelState;
  const isAllowed = state?.isTravelAllowed ?? false;

  // Only travellers who can board get a suggestion for the widget.
  useEffect(() => {
    dispatch(widgetsActions.setShouldShowDigitalTravelWidgetSuggestion(isAllowed));
  }, [dispatch, isAllowed]);
  if (!state?.linkedPivexCardNumber) return null;

  const { isTravelling, context } = state;
  const board = (boardingType: BoardingEventType) => {
    void logEvent('DIGITALTRAVEL_PRODUCTS_CHECK_IN');
    void travelWithModal({
      boardingType,
      boardingScreen: showAsWidget ? 'HOME' : 'SUBSCRIPTIONS_TAB',
      onSucces: () => void logEvent('DIGITALTRAVEL_PRODUCTS_CHECK_IN_SUCCESS'),
    });
  };
  const follow = async () => {
    try {
      await checkIfBluetoothOk();
    } catch {
      return;
    }
    const { vehicleNumber: vehicleId, tripId: rideId, line } = context ?? {};
    if (vehicleId && rideId && line) {
      navigate(Screens.RIDE, { mode: 'follow_your_ride', vehicleId, rideId, lineId: line.id });
    }
  };

  return (
    <View style={{ gap: 12 }}>
      <TravelStateCard
        travelState={travelState}
        showAsWidget={showAsWidget}
        onPressLineBox={() => board('REVISION')}
        onPressFollowYourRide={() => void follow()}
      />
      <RegisterBoardingButton
        isAllowed={isAllowed}
        isCompact={showAsWidget && isTravelling}
        isFlat={showAsWidget}
        onPress={() => board(isTravelling ? 'TRANSFER' : 'START')}
      />
    </View>
  );
};
