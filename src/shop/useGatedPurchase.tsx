import { useState, type ReactNode } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useProfile } from '@/profile/useProfile';
import { dialogClosed } from '@/shared/dialogClosed';
import { wait } from '@/utils/wait';
import { reportTicketError } from './ticketErrors';
import { LoginDialog } from './parts/LoginDialog';
import { ProfileAlert } from './ProfileAlert';
import { usePurchaseRequirements, type CachedProfile } from './purchaseRequirements';

/** Until the payment sheet is gone, and an alert may open. */
const SHEET_CLOSE_MS = 750;

interface Buying {
  /** Pays. It fails with a "PaymentError" when the traveller should read why. */
  pay: () => Promise<void>;
  onBought?: () => void;
}

interface GatedPurchase {
  /** For the button. */
  press: () => void;
  /** Stand beside the card: a press on one of them would otherwise count as a press on the card, too. */
  dialogs: ReactNode;
}

/** A press on a button that buys: leads through login, name and agreement, pays, and says what went wrong. */
export const useGatedPurchase = ({ pay, onBought }: Buying): GatedPurchase => {
  const isLoggedIn = useLoggedIn();
  const { data } = useProfile({ fetchPolicy: 'cache-only' });
  const completeSteps = usePurchaseRequirements();
  const [shown, setShown] = useState<'login' | 'profile'>();
  /** A shop has many buttons, of which few are pressed. */
  const [isPressed, setPressed] = useState(false);

  const buy = async () => {
    try {
      await pay();
    } catch (error) {
      if (!(error instanceof Error) || error.name !== 'PaymentError') return;
      await wait(SHEET_CLOSE_MS);
      reportTicketError({ purchase: error.message });
      return;
    }
    onBought?.();
  };
  const goOn = (profile: CachedProfile) => {
    setShown(undefined);
    completeSteps(profile, () => void buy());
  };
  const press = () => {
    setPressed(true);
    if (!isLoggedIn) setShown('login');
    else if (data?.profile) goOn(data.profile);
    else setShown('profile');
  };
  const missProfile = async () => {
    setShown(undefined);
    await dialogClosed();
    setShown('profile');
  };

  const dialogs = isPressed && (
    <>
      <LoginDialog
        visible={shown === 'login'}
        onDialogClose={() => setShown(undefined)}
        onLoginSuccess={goOn}
        onProfileError={() => void missProfile()}
      />
      <ProfileAlert
        visible={shown === 'profile'}
        onVisibleChange={isVisible => setShown(isVisible ? 'profile' : undefined)}
      />
    </>
  );
  return { press, dialogs };
};
