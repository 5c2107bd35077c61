import { useState } from 'react';
import type { BoughtProduct } from '@/backend/graphqlOperations';
import { ActionSheet } from '@/shared/ActionSheet';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { OptionsButton } from '@/ticketCard/OptionsButton';
import { t } from '@/utils/translate';
import { TransferedProduct } from './TransferedProduct';
import { TransferAlerts } from './TransferAlerts';
import { TransferDialog } from './TransferDialog';
import { useTransfer } from './useTransfer';

interface Given {
  boughtProduct: BoughtProduct;
  /** Activates the ticket, with all confirmations. */
  onActivateTicket: () => void;
}

/** The parts of a ticket's card for passing it on; undefined if that feature is off. */
export const useBoughtProductComponents = ({ boughtProduct, onActivateTicket }: Given) => {
  const isOn = useAppSelector(isFeatureEnabledLegacy('transfer_products'));
  const [isSheetOpen, setSheetOpen] = useState(false);
  const transfer = useTransfer(boughtProduct);
  const { step, setStep, passOn, log } = transfer;
  if (!isOn) return undefined;

  const { isInTransfer, transferredOn } = boughtProduct;
  const options: [text: string, action: () => void][] = isInTransfer
    ? [
        [t('transfer_product_resend_code'), passOn],
        [t('transfer_product_revoke_code'), () => setStep('withdraw')],
      ]
    : [
        [t('bought_products_options_activate_ticket'), onActivateTicket],
        [t('bought_products_options_share_ticket'), () => setStep(transferredOn ? 'received' : 'offer')],
      ];
  const choose = (chosen: string) => {
    setSheetOpen(false);
    options.find(([text]) => text === chosen)?.[1]();
  };

  return {
    boughtProductOptions: <OptionsButton onPress={() => setSheetOpen(true)} />,
    transferedProduct: isInTransfer && (
      <TransferedProduct
        onShareVoucherPressed={passOn}
        isShareVoucherLoading={transfer.isSharing}
        onRevokeVoucherPressed={() => {
          log('PRESS_SHARE_TICKET_CANCEL');
          setStep('withdraw');
        }}
        isRevokeVoucherLoading={transfer.isRevoking}
      />
    ),
    supportingComponents: (
      <>
        <ActionSheet
          show={isSheetOpen}
          options={options.map(([text]) => text)}
          onSelect={choose}
          onCancel={() => setSheetOpen(false)}
        />
        <TransferDialog
          ticket={boughtProduct}
          visible={step === 'offer'}
          isSharing={transfer.isSharing}
          onClose={() => setStep(undefined)}
          onShare={passOn}
        />
        <TransferAlerts transfer={transfer} />
      </>
    ),
  };
};
