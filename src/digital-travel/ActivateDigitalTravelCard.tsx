import type { TravelState } from '@/backend/graphqlOperations';
import { getActivateDigitalTravelCardProps, getConfig } from '@/config/remoteConfig';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { ActivateDigitalTravelModal } from './ActivateDigitalTravelModal';
import { isInvited } from './activation/isInvited';
import { MessageFrame } from './activation/MessageFrame';
import { useActivation } from './useActivation';

interface Props {
  travelState: { data?: { travelState?: TravelState | null } };
}

/** Suggests digital boarding to travellers with a smart card that isn't activated for it. */
export const ActivateDigitalTravelCard = ({ travelState }: Props) => {
  const dispatch = useAppDispatch();
  const count = useAppSelector(preferencesSelectors.getNrOfDigitalTravelBannerDismisses);
  const latest = useAppSelector(preferencesSelectors.getDigitalTravelBannerDismissedTimestamp);
  const { explain, dialog } = useActivation();
  const state = travelState.data?.travelState;
  const limits = getActivateDigitalTravelCardProps(getConfig());
  if (!state || state.linkedPivexCardNumber || !isInvited({ count, latest }, limits)) return null;

  const dismiss = () => {
    dispatch(preferencesActions.setNrOfDigitalTravelBannerDismisses(count + 1));
    dispatch(preferencesActions.setDigitalTravelBannerDismissedTimestamp(Date.now()));
  };
  return (
    <MessageFrame title={t('activate_digital_travel_card_title')} onDismiss={dismiss}>
      <Text>{t('activate_digital_travel_card_description')}</Text>
      <Button
        text={t('activate_digital_travel_card_button')}
        onPress={() => {
          void logEvent('PRESS_ONBOARDING_DIGITAL_TRAVEL_CARD');
          explain();
        }}
      />
      <ActivateDigitalTravelModal {...dialog} />
    </MessageFrame>
  );
};
