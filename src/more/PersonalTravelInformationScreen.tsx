import { useLoggedIn } from '@/account/keychain';
import { PersonalTravelInformationSetting } from '@/consents/PersonalTravelInformationSetting';
import { SettingsPage } from './settings/SettingsPage';
import { TravelInformationInvitation } from './profile/TravelInformationInvitation';

/** Notifications about the traveller's usual lines and stops; needs a login. */
export const PersonalTravelInformationScreen = () =>
  useLoggedIn() ? (
    <SettingsPage noTopPadding>
      <PersonalTravelInformationSetting mode="MORE" />
    </SettingsPage>
  ) : (
    <TravelInformationInvitation />
  );
