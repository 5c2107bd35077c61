import { useState, type ReactNode } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useProfile } from '@/profile/useProfile';
import { dialogClosed } from '@/shared/dialogClosed';
import { wait } from '@/utils/wait';
import { reportTicketError } from './ticketErrors';
import { LoginDialog } from './parts/LoginDialog';
import { ProfileAlert } from './ProfileAlert';
import { usePurchaseRequirements, type CachedProfile } from './purchaseRequirements';

/** In milliseconds, until the payment sheet has closed and an alert can open. */
const SHEET_CLOSE_MS = 750;

interface Buying {
  /** Rejects with a "PaymentError" if the reason should be shown. */
  pay: () => Promise<void>;
  onBought?: () => void;
}

interface GatedPurchase {
  /** For the button. */
  press: () => void;
  /** Must be rendered beside the card: a press on a dialog would also count as one on the card. */
  dialogs: ReactNode;
}

/** The purchase by a button: asks for the missing steps (login, name, terms), pays, and shows errors. */
export const useGatedPurchase = ({ pay, onBought }: Buying): GatedPurchase => {
  const isLoggedIn = useLoggedIn();
  const { data } = useProfile({ fetchPolicy: 'cache-only' });
  const completeSteps = usePurchaseRequirements();
  const [shown, setShown] = useState<'login' | 'profile'>();
  /** The dialogs are only mounted after a press, since the shop has many buttons. */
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
