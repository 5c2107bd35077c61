import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import { filterStopDeparturesForDigitalTravel } from '@/beacons/boardingDepartures';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useTravelState } from '@/profile/useTravelState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { boardingCodeOf } from './boardingCode';
import { useDigitalTravel } from './DigitalTravelContext';
import { BoardingButton } from './button/BoardingButton';
import { useProgressAnimation } from './button/useProgressAnimation';

interface Props {
  stop?: Stop | null;
  /** The departures on the screen. */
  departures?: StopPassage[];
}

/** The button to board at the stop on the screen; after boarding there it shows the code. */
export const StopDigitalTravelButton = ({ stop, departures }: Props) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const { travelWithModal } = useDigitalTravel();
  const state = useTravelState().data?.travelState;
  const wasHintClosed = useAppSelector(preferencesSelectors.hasAlreadyClosedDigitalTravelTooltipStopScreen);
  const { progress, start } = useProgressAnimation();
  if (!state?.isTravelAllowed) return null;

  const isBoarded = Boolean(stop?.id) && state.context?.boardingStop?.id === stop?.id;
  const showCode = () => {
    void logEvent('DIGITALTRAVEL_STOP_QR');
    const code = boardingCodeOf(state);
    if (code) navigate(Screens.DIGITAL_TRAVEL_DETAILS, code);
  };
  const board = () => {
    void logEvent('DIGITALTRAVEL_STOP_CHECK_IN');
    void travelWithModal({
      boardingScreen: 'STOP',
      boardingType: state.isTravelling ? 'TRANSFER' : 'START',
      overrideContext: stop ? { stopId: stop.id } : undefined,
      whitelistedStop: stop ?? undefined,
      showDepartures: filterStopDeparturesForDigitalTravel(departures),
      onSucces: () => {
        void logEvent('DIGITALTRAVEL_STOP_CHECK_IN_SUCCESS');
        start();
      },
    });
  };

  return (
    <BoardingButton
      isBoarded={isBoarded}
      progress={progress}
      label={t(isBoarded ? 'acc_digital_travel_qr' : 'acc_digital_travel_stop_board')}
      onPress={isBoarded ? showCode : board}
      hint={{
        wasClosed: wasHintClosed,
        isDue: true,
        delay: 750,
        onClose: () => dispatch(preferencesActions.setHasAlreadyClosedDigitalTravelTooltipStopScreen(true)),
      }}
    />
  );
};
