import type { ActiveProduct } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { memoised } from '@/shared/memoised';
import { TrashRed } from '@/shared/moreIcons';
import { productsActions } from '@/shop/store';
import { useAppDispatch } from '@/store/hooks';
import { Ticket } from '@/ticketCard/Ticket';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { announceAction } from '../activation/announceAction';

/** An expired ticket; stays until the traveller dismisses it. */
export const ExpiredTicket = memoised(({ ticket }: { ticket: ActiveProduct }) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();

  const putAway = () => {
    dispatch(productsActions.addProductToBlacklist(ticket.id));
    announceAction(t('acc_products_expired_ticket_removed_announcement'));
  };

  return (
    <Ticket expired>
      <Ticket.Header>
        <Ticket.HeaderTitle color="ticketComponent.expired.text">
          {getPropertyForLanguage(ticket.productInfo?.name)}
        </Ticket.HeaderTitle>
        <Ticket.HeaderRight>
          <TrashRed
            large
            accessible
            accessibilityRole="button"
            accessibilityLabel={t('acc_products_tickets_remove_expired_ticket_label')}
            accessibilityHint={t('acc_products_tickets_remove_expired_ticket_hint')}
            onPress={putAway}
          />
        </Ticket.HeaderRight>
      </Ticket.Header>
      <Ticket.Seperator progress={0} />
      <Ticket.BodyItem>
        <Ticket.BodyItemText bold color="ticketComponent.expired.text">
          {t('active_ticket_expired')}
        </Ticket.BodyItemText>
      </Ticket.BodyItem>
      <Ticket.BodyFooterButtons style={{ paddingTop: 6, paddingBottom: 14 }}>
        <Button
          type="secondary"
          text={t('active_ticket_view_details')}
          onPress={() => navigate(Screens.TICKET_DETAILS, { activeProduct: ticket })}
        />
      </Ticket.BodyFooterButtons>
    </Ticket>
  );
});
