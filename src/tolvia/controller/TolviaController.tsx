import { useEffect, useEffectEvent, useMemo } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { isTolviaAvailable } from '@/device/tolvia';
import { noJointTickets, type JointTickets } from '@/shop/jointTickets';
import { ActivationAlerts } from '../activation/ActivationAlerts';
import { SelectPTODialog } from '../activation/SelectPTODialog';
import { WOVQRCodeScannerModal } from '../activation/WOVQRCodeScannerModal';
import { TolviaActiveSection } from '../cards/TolviaActiveSection';
import { TolviaBoughtSection } from '../cards/TolviaBoughtSection';
import { TolviaBuyableSection } from '../cards/TolviaBuyableSection';
import { WrongAccount } from '../cards/WrongAccount';
import { LateOrderNotice } from '../orders/LateOrderNotice';
import { useTolviaController } from './useTolviaController';
import { TolviaDebugView } from '../cards/TolviaDebugView';
import { timeOf } from '../cards/validity';
import { switchedOff, type TolviaState } from '../TolviaContext';
import { loadTolvia } from '../loadTolvia';

interface Props {
  onChange: (state: TolviaState) => void;
}

const OpenController = ({ onChange }: Props) => {
  const isLoggedIn = useLoggedIn();
  const { value, flow } = useTolviaController();
  const { dialogs, heldContract } = flow;
  // Signed-out travellers see no tickets.
  const activeCount = isLoggedIn ? value.activeTickets.length : 0;
  const boughtCount = isLoggedIn ? value.boughtTickets.length : 0;
  const { hasPendingOrders, activeTicketsAre, boughtTicketsAre, isIdOutOfSync, refresh } = value;
  /** Memoised, so that screens with all tickets only render when their own values change. */
  const tickets = useMemo(
    (): JointTickets => ({
      activeCount,
      boughtCount,
      hasPendingOrders,
      activeTicketsAre,
      boughtTicketsAre,
      refresh: () => {
        loadTolvia();
        void refresh();
      },
      ActiveSection: TolviaActiveSection,
      BoughtSection: TolviaBoughtSection,
      BoughtNotice: isIdOutOfSync ? WrongAccount : undefined,
      DebugView: TolviaDebugView,
      BuyableSection: TolviaBuyableSection,
    }),
    [activeCount, boughtCount, hasPendingOrders, activeTicketsAre, boughtTicketsAre, isIdOutOfSync, refresh],
  );
  const tell = useEffectEvent(onChange);
  useEffect(() => tell({ tolvia: value, tickets }), [value, tickets]);
  return (
    <>
      <SelectPTODialog
        visible={dialogs.isChoosing}
        isTransfer={value.activeTickets.some(
          ticket => ticket.id === heldContract && timeOf(ticket).canTransfer,
        )}
        onSelect={dialogs.choose}
        onClose={dialogs.close}
      />
      <WOVQRCodeScannerModal visible={dialogs.isScanning} onClose={dialogs.closeScanner} />
      <ActivationAlerts alert={dialogs.alert} onClose={dialogs.closeAlert} />
      <LateOrderNotice />
    </>
  );
};

const NoController = ({ onChange }: Props) => {
  const tell = useEffectEvent(onChange);
  useEffect(() => tell({ tolvia: switchedOff, tickets: noJointTickets }), []);
  return null;
};

/** There are no joint tickets in a build without the partner's software. */
export const TolviaController = (props: Props) =>
  isTolviaAvailable() ? <OpenController {...props} /> : <NoController {...props} />;
