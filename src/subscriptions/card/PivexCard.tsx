import { useState } from 'react';
import styled from 'styled-components/native';
import type { PivexCarrier } from '@/backend/graphqlOperations';
import { getCardRequest } from '@/config/appConstants';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ActionSheet } from '@/shared/ActionSheet';
import { Button } from '@/shared/Button';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { TicketSeperatorLine } from '@/ticketCard/TicketSeperatorLine';
import { t } from '@/utils/translate';
import { DeactivateDigitalTravel } from '../DeactivateDigitalTravel';
import { SubscriptionCard } from '../rows/SubscriptionCard';
import { SubscriptionCardEmptyState } from '../rows/SubscriptionCardEmptyState';
import { CardHead } from './CardHead';
import { menuOf, type CardOption } from './menuOf';
import { PivexCardSyncing } from './PivexCardSyncing';
import { UnlinkPivexDialog } from './UnlinkPivexDialog';

interface Props {
  card: PivexCarrier;
  /** Only set for the card used for digital boarding. */
  isTravelling?: boolean;
  /** Undefined if a card is already activated. */
  onActivateDigitalTravel?: () => void;
  onDeleteSubscriptionSuccess: () => void;
}

const Frame = styled.View`
  gap: 8px;
  padding-bottom: 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.subscriptions.pivexCard.default.background};
`;

/** A linked smart card with its travel passes and its menu. */
export const PivexCard = ({
  card,
  isTravelling = false,
  onActivateDigitalTravel,
  onDeleteSubscriptionSuccess,
}: Props) => {
  const navigate = useNavigate();
  const isDigitalTravelOn = useAppSelector(isFeatureEnabled('digital_travel'));
  const [open, setOpen] = useState<'menu' | 'unlink' | 'deactivate'>();
  const close = () => setOpen(undefined);
  const subscriptions = card.subscriptions ?? [];

  const options = menuOf({
    card,
    isDigitalTravelOn,
    isTravelling,
    canActivate: Boolean(onActivateDigitalTravel),
  });
  const actions: Record<CardOption, () => void> = {
    subscription_unlink_action_sheet: () => setOpen('unlink'),
    digital_travel_options_change_pivex_card: () => navigate(Screens.SELECT_PIVEX_CARD),
    products_options_deactivate_digital_travel: () => setOpen('deactivate'),
    products_options_activate_digital_travel: () => onActivateDigitalTravel?.(),
  };
  const choose = (text: string) => {
    close();
    const chosen = options.find(option => t(option) === text);
    if (chosen) actions[chosen]();
  };
  const requestNew = () => {
    void logEvent('PRESS_REQUEST_NEW_PIVEXCARD_VIA_WEB');
    void openInAppBrowser(getCardRequest(card.printedPivexNumber ?? ''));
  };
  const forget = () => {
    close();
    onDeleteSubscriptionSuccess();
  };

  return (
    <Frame>
      <CardHead
        card={card}
        isForBoarding={isDigitalTravelOn && card.digitalTravelEnabled}
        onOptions={options.length ? () => setOpen('menu') : undefined}
      />
      <TicketSeperatorLine />
      {!card.hasBeenSynced && <PivexCardSyncing />}
      {subscriptions.length ? (
        subscriptions.map(subscription => (
          <SubscriptionCard key={subscription.id} subscription={subscription} />
        ))
      ) : (
        <SubscriptionCardEmptyState />
      )}
      {card.carrierStatus === 'DEACTIVATED' && (
        <Button
          wide
          type="secondary"
          text={t('pivex_deactivated_cta_request_new')}
          onPress={requestNew}
          style={{ marginHorizontal: 16, marginTop: 8 }}
        />
      )}
      <ActionSheet
        show={open === 'menu'}
        options={options.map(option => t(option))}
        onSelect={choose}
        onCancel={close}
      />
      <UnlinkPivexDialog
        isVisible={open === 'unlink'}
        card={card}
        digitalTravelEnabled={card.digitalTravelEnabled}
        onDeleteSuccess={forget}
        onCancel={close}
      />
      <DeactivateDigitalTravel isVisible={open === 'deactivate'} onClose={close} />
    </Frame>
  );
};
