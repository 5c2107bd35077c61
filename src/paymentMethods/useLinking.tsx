import { useState, type ReactNode } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { useProfile } from '@/profile/useProfile';
import { usePurchaseRequirements } from '@/shop/purchaseRequirements';
import { LinkPaymentMethodDialog } from './parts/LinkPaymentMethodDialog';
import { LinkPaymentSuccessModal } from './parts/LinkPaymentSuccessModal';

interface Linking {
  /** Opens an explanation first. */
  introduce: () => void;
  /** Asks for missing data (name, terms), then opens the screen for linking. */
  start: () => void;
  celebrate: () => void;
  dialogs: ReactNode;
}

/** Starts linking a payment method from a screen, to which it returns afterwards. */
export const useLinking = (redirectScreen: ScreenName): Linking => {
  const navigate = useNavigate();
  const completeSteps = usePurchaseRequirements();
  const { data } = useProfile({ fetchPolicy: 'cache-only' });
  const [shown, setShown] = useState<'introduction' | 'success'>();
  const close = () => setShown(undefined);
  const start = () => {
    close();
    completeSteps(data?.profile, () => navigate(Screens.LINK_PAYMENT_METHOD, { redirectScreen }));
  };
  return {
    introduce: () => setShown('introduction'),
    start,
    celebrate: () => setShown('success'),
    dialogs: (
      <>
        <LinkPaymentMethodDialog
          visible={shown === 'introduction'}
          onDialogClose={close}
          onStartLinkPaymentMethod={start}
        />
        <LinkPaymentSuccessModal visible={shown === 'success'} onConfirm={close} />
      </>
    ),
  };
};
