import { useEffect, useEffectEvent } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { isTolviaAvailable } from '@/device/tolvia';
import { ActivationAlerts } from './activation/ActivationAlerts';
import { SelectPTODialog } from './activation/SelectPTODialog';
import { WOVQRCodeScannerModal } from './activation/WOVQRCodeScannerModal';
import { TolviaActiveSection } from './cards/TolviaActiveSection';
import { TolviaBoughtSection } from './cards/TolviaBoughtSection';
import { TolviaBuyableSection } from './cards/TolviaBuyableSection';
import { LateOrderNotice } from './desk/LateOrderNotice';
import { useTolviaDesk } from './desk/useTolviaDesk';
import { TolviaDebugView } from './TolviaDebugView';
import type { Desk } from './TolviaContext';

interface Props {
  onChange: (desk: Desk) => void;
}

const OpenDesk = ({ onChange }: Props) => {
  const isLoggedIn = useLoggedIn();
  const { value, flow } = useTolviaDesk();
  const { dialogs, heldContract } = flow;
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    const { activeTickets, boughtTickets, hasPendingOrders, refresh } = value;
    tell({
      tolvia: value,
      tickets: {
        // Who is signed out sees no tickets, so none are counted.
        activeCount: isLoggedIn ? activeTickets.length : 0,
        boughtCount: isLoggedIn ? boughtTickets.length : 0,
        hasPendingOrders,
        refresh: () => void refresh(),
        ActiveSection: TolviaActiveSection,
        BoughtSection: TolviaBoughtSection,
        DebugView: TolviaDebugView,
        BuyableSection: TolviaBuyableSection,
      },
    });
  }, [value, isLoggedIn]);
  return (
    <>
      <SelectPTODialog
        visible={dialogs.isChoosing}
        isTransfer={value.activeTickets.some(({ id }) => id === heldContract)}
        onSelect={dialogs.choose}
        onClose={dialogs.close}
      />
      <WOVQRCodeScannerModal visible={dialogs.isScanning} onClose={dialogs.closeScanner} />
      <ActivationAlerts alert={dialogs.alert} onClose={dialogs.closeAlert} />
      <LateOrderNotice />
    </>
  );
};

/** Stays away on a phone without the partner's software. */
export const TolviaDesk = (props: Props) => isTolviaAvailable() && <OpenDesk {...props} />;
