import { useContext, useState } from 'react';
import { View } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { ActionSheet } from '@/shared/ActionSheet';
import { Alert } from '@/shared/Alert';
import { Button } from '@/shared/Button';
import { Markdown } from '@/shared/Markdown';
import { memoised } from '@/shared/memoised';
import { ValidUntil } from '@/shared/moreIcons';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { ShortDescription } from '@/ticketCard/CardParts';
import { OptionsButton } from '@/ticketCard/OptionsButton';
import { Ticket } from '@/ticketCard/Ticket';
import { TicketsLeft } from '@/ticketCard/TicketsLeft';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';
import type { TolviaBoughtTicket } from '../sdk/records';
import { useTolvia } from '../TolviaContext';
import { isWithinHour } from './validity';
import { Logos } from './Logos';
import { OneAtATimeNotice, WrongAccountNotice } from './Notice';

/** A joint ticket that can be activated. */
export const TolviaBoughtTicketCard = memoised(({ boughtProduct }: { boughtProduct: TolviaBoughtTicket }) => {
  const { contractSerialNumber, tariffId, nrOfTicketsLeft, expires, productInfo } = boughtProduct;
  const tolvia = useTolvia();
  const { isIdOutOfSync, isOwnWallet, isActivatingContract, activate } = tolvia;
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const [isUnfolded, setUnfolded] = useState(false);
  const [shown, setShown] = useState<'options' | 'refusal'>();
  // Updates the card when the hour of the current ride ends.
  useRerenderInterval(15_000);

  const isExpanded = isUnfolded || screenReaderEnabled;
  const isBusy = isWithinHour(
    boughtProduct,
    tolvia.activeTicketsAre === 'known' ? tolvia.activeTickets : undefined,
  );
  const canActivate = !isIdOutOfSync && !isBusy;
  const start = () => activate(contractSerialNumber, tariffId);
  const until = (pattern: string) =>
    t('ticket_activatable_until_text', { date: format(expires, pattern, { locale: getLocaleForCurrent() }) });

  const options: [text: string, action: () => void][] = [
    [t('bought_products_options_share_ticket'), () => setShown('refusal')],
  ];
  if (canActivate && isOwnWallet && !isActivatingContract)
    options.unshift([t('bought_products_options_activate_ticket'), start]);
  const choose = (chosen: string) => {
    setShown(undefined);
    options.find(([text]) => text === chosen)?.[1]();
  };
  const close = () => setShown(undefined);

  return (
    <>
      <Ticket
        nbOfCardsInBackground={nrOfTicketsLeft}
        isCollapsed={!isExpanded}
        name={productInfo.name}
        onPress={() => setUnfolded(!isUnfolded)}
      >
        <Ticket.Header>
          <Ticket.HeaderTitle>{productInfo.name}</Ticket.HeaderTitle>
          <Ticket.HeaderRight>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
              <TicketsLeft boughtProduct={boughtProduct} />
              <OptionsButton onPress={() => setShown('options')} />
            </View>
          </Ticket.HeaderRight>
        </Ticket.Header>
        <View style={{ paddingHorizontal: 16 }}>
          <Logos size={24} />
        </View>
        <Ticket.Seperator />
        <Ticket.Body>
          <ShortDescription text={productInfo.name} isExpanded={isExpanded} />
          <Ticket.BodyCollapsible collapsed={!isExpanded}>
            <Markdown light color="ticketComponent.default.text" content={productInfo.description} />
          </Ticket.BodyCollapsible>
          <Ticket.BodyItem accessibilityLabel={until('d MMMM yyyy HH:mm')}>
            <ValidUntil large style={{ marginRight: 8 }} />
            <Ticket.BodyItemText light>{until('d/M/yyyy HH:mm')}</Ticket.BodyItemText>
          </Ticket.BodyItem>
          <View style={{ height: 10 }} />
          <Ticket.BodyFooterButtons>
            {isIdOutOfSync && <WrongAccountNotice />}
            {!isIdOutOfSync && isBusy && <OneAtATimeNotice />}
            {canActivate && (
              <Button
                text={t('activate')}
                disabled={isActivatingContract || !isOwnWallet}
                loading={isActivatingContract}
                accessibilityLabel={t(
                  isActivatingContract ? 'acc_products_tickets_activating_ticket' : 'activate',
                )}
                accessibilityHint={isActivatingContract ? undefined : t('acc_activate_ticket_hint')}
                accessibilityState={{
                  disabled: isActivatingContract || !isOwnWallet,
                  busy: isActivatingContract,
                }}
                onPress={start}
              />
            )}
          </Ticket.BodyFooterButtons>
        </Ticket.Body>
      </Ticket>
      <ActionSheet
        show={shown === 'options'}
        options={options.map(([text]) => text)}
        onSelect={choose}
        onCancel={close}
      />
      <Alert
        visible={shown === 'refusal'}
        title={t('transfer_product_can_not_transfer_ticket_title')}
        description={t('tolvia_pass_error')}
        cancelButtonOnPress={close}
        actionButtonText={t('ok')}
        actionButtonOnPress={close}
      />
    </>
  );
});
