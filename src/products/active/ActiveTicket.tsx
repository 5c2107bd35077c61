import { useContext, useState } from 'react';
import styled from 'styled-components/native';
import type { ActiveProduct } from '@/backend/graphqlOperations';
import { FollowYourRideContext } from '@/follow-your-ride/FollowYourRideContext';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { memoised } from '@/shared/memoised';
import { QR } from '@/shared/moreIcons';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { sideBySide } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import {
  getAccessibilityTimeRemainingLabel,
  getProgress,
  isInLastMinute,
} from '@/ticketCard/activeTicketTiming';
import { Ticket } from '@/ticketCard/Ticket';
import { getTimeRemainingText } from '@/ticketCard/ticketTexts';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { ActiveTicketBody } from './ActiveTicketBody';
import { LicensePlate } from './LicensePlate';
import { useAtEnd } from './useAtEnd';
import { ValidateParkingDialog } from './ValidateParkingDialog';

interface Props {
  ticket: ActiveProduct;
  /** Reloads the lists; called once when the ticket expires. */
  refreshTickets?: () => void;
  /** Offers to follow the ride of the traveller's vehicle. */
  showFollowYourRide?: boolean;
}

export const ButtonsRow = styled.View`
  flex-flow: row wrap;
  gap: 8px;
  margin-top: 16px;
`;

/** Little padding, so that the text fits into one line. */
const half = { ...sideBySide, paddingHorizontal: 4 };

const isParkAndRide = ({ productInfo }: ActiveProduct) =>
  Boolean(productInfo?.metadata?.includes('LICENSE_PLATE'));

/** The part of the card that changes with the time. */
const Countdown = ({ ticket }: { ticket: ActiveProduct }) => {
  const { validUntil } = ticket;
  useRerenderInterval(isInLastMinute(ticket) ? 1000 : 15_000);
  return (
    <>
      <Ticket.Header>
        <Ticket.HeaderTitle>{getPropertyForLanguage(ticket.productInfo?.name)}</Ticket.HeaderTitle>
        <Ticket.HeaderRight>
          <Text
            bold
            large
            accessibilityRole="timer"
            accessibilityLiveRegion="polite"
            accessibilityLabel={getAccessibilityTimeRemainingLabel(validUntil)}
            style={{ paddingTop: 4 }}
          >
            {getTimeRemainingText(validUntil)}
          </Text>
        </Ticket.HeaderRight>
      </Ticket.Header>
      <Ticket.Seperator progress={getProgress(ticket)} />
    </>
  );
};

/** An active ticket, with the button for its code. */
export const ActiveTicket = memoised(({ ticket, refreshTickets, showFollowYourRide = true }: Props) => {
  const { validUntil, licensePlate } = ticket;
  const navigate = useNavigate();
  const [isParking, setParking] = useState(false);
  useAtEnd(validUntil, refreshTickets);
  const { onGoToScanVehiclesScreen } = useContext(FollowYourRideContext);
  const closeParking = () => setParking(false);
  const followRide = () => {
    void logEvent('PRESS_FOLLOWYOURRIDE_VIA_ACTIVE_TICKET');
    onGoToScanVehiclesScreen('modal');
  };

  return (
    <>
      <Ticket isCollapsed>
        <Countdown ticket={ticket} />
        <ActiveTicketBody ticket={ticket} />
        <Ticket.BodyFooterButtons>
          {isParkAndRide(ticket) &&
            (licensePlate ? (
              <LicensePlate plate={licensePlate} />
            ) : (
              <Button
                type="secondary"
                text={t('park_and_ride_button')}
                onPress={() => setParking(true)}
                style={{ marginTop: 16 }}
              />
            ))}
          <ButtonsRow>
            {showFollowYourRide && (
              <Button
                type="secondary"
                text={t('digital_travel_follow_your_ride_button')}
                onPress={followRide}
                style={half}
              />
            )}
            <Button
              type="secondary"
              icon={<QR large />}
              text={t('digital_travel_qr_button')}
              onPress={() => navigate(Screens.TICKET_DETAILS, { activeProduct: ticket })}
              style={half}
            />
          </ButtonsRow>
        </Ticket.BodyFooterButtons>
      </Ticket>
      <ValidateParkingDialog
        visible={isParking}
        ticketUuid={ticket.id}
        onDialogClose={closeParking}
        onValidationConfirmed={closeParking}
      />
    </>
  );
});
