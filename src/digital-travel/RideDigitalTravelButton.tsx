import { useState } from 'react';
import { Platform } from 'react-native';
import type { Line, RidesTimetable } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useTravelState } from '@/profile/useTravelState';
import { Alert } from '@/shared/Alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { boardingCodeOf } from './boardingCode';
import { useDigitalTravel } from './DigitalTravelContext';
import { mayBoard } from './ride/mayBoard';
import { BoardingButton } from './button/BoardingButton';
import { useProgressAnimation } from './button/useProgressAnimation';

/**
 * Phones use "header", since the label already says that it is a button. In a browser only real buttons can be
 * reached by keyboard.
 */
const ROLE = Platform.OS === 'web' ? 'button' : 'header';

interface Props {
  rideId: string;
  ride?: RidesTimetable | null;
  line?: Line | null;
  /** The vehicle is visible on the map, so the button's hint may be shown. */
  isVehicleSeen: boolean;
}

/** The button to board the ride on the screen; after boarding it shows the code. */
export const RideDigitalTravelButton = ({ rideId, ride, line, isVehicleSeen }: Props) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const { travelWithDialog } = useDigitalTravel();
  const state = useTravelState().data?.travelState;
  const wasHintClosed = useAppSelector(preferencesSelectors.hasAlreadyClosedDigitalTravelTooltipRideScreen);
  const { progress, start } = useProgressAnimation();
  const [isTooEarly, setTooEarly] = useState(false);
  if (!state?.isTravelAllowed) return null;

  const isBoarded = state.context?.tripId === rideId;
  const isOpen = mayBoard(ride?.passages);
  const showCode = () => {
    void logEvent('DIGITAL_TRAVEL_RIDE_QR');
    const code = boardingCodeOf(state);
    if (code) navigate(Screens.DIGITAL_TRAVEL_DETAILS, code);
  };
  const board = () => {
    const vehicle = { vehicleNumber: ride?.vehicleNumber, tripId: rideId };
    void logEvent('DIGITALTRAVEL_RIDE_CHECK_IN');
    void travelWithDialog({
      boardingScreen: 'TRIP',
      boardingType: state.isTravelling ? 'TRANSFER' : 'START',
      whitelistedTrips: [{ ...vehicle, line }],
      fallbackContext: vehicle,
      onSucces: () => {
        void logEvent('DIGITALTRAVEL_RIDE_CHECK_IN_SUCCESS');
        start();
      },
    });
  };
  const press = isBoarded ? showCode : isOpen ? board : () => setTooEarly(true);

  return (
    <>
      <BoardingButton
        isBoarded={isBoarded}
        progress={progress}
        isDimmed={!isOpen && !isBoarded}
        role={ROLE}
        label={t(isBoarded ? 'acc_digital_travel_qr_ride' : 'acc_digital_travel_ride_board')}
        onPress={press}
        hint={{
          wasClosed: wasHintClosed,
          isDue: isVehicleSeen,
          delay: 500,
          onClose: () => dispatch(preferencesActions.setHasAlreadyClosedDigitalTravelTooltipRideScreen(true)),
        }}
      />
      <Alert
        visible={isTooEarly}
        title={t('digital_travel_ride_boarding_modal_not_allowed_title')}
        description={t('digital_travel_ride_boarding_modal_not_allowed_description')}
        actionButtonText={t('ok')}
        actionButtonOnPress={() => setTooEarly(false)}
        cancelButtonOnPress={() => setTooEarly(false)}
      />
    </>
  );
};
