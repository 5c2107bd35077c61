import { useLoggedIn } from '@/account/keychain';
import { PersonalTravelInformationSetting } from '@/consents/PersonalTravelInformationSetting';
import { SettingsPage } from './settings/SettingsPage';
import { TravelInformationInvitation } from './profile/TravelInformationInvitation';

/** Notifications about the traveller's own lines and stops: they need an account. */
export const PersonalTravelInformationScreen = () =>
  useLoggedIn() ? (
    <SettingsPage noTopPadding>
      <PersonalTravelInformationSetting mode="MORE" />
    </SettingsPage>
  ) : (
    <TravelInformationInvitation />
  );
