import { Screens } from '@/navigation/routeNames';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const next = [
  Screens.SETTINGS,
  Screens.PROFILE,
  Screens.HELP_AND_CONTACT,
  Screens.INBOX,
  Screens.CONSENTS_SETTINGS,
  Screens.PAYMENT_METHODS_OVERVIEW,
];
const options = {
  ...withoutHeader(Screens.LINK_PAYMENT_METHOD, Screens.LEGAL_AGREEMENT, Screens.VERIFY_NAME),
  [Screens.MORE_SCREEN]: { headerShown: false, gestureEnabled: false },
};

/** The last tab, with all screens that can be opened from its menu. */
export const MoreStack = () => <Stack id="more" first={Screens.MORE_SCREEN} options={options} next={next} />;
