import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { derriveDepartureAlertTimeText } from './settings/derriveDepartureAlertTimeText';
import { OptionList } from './settings/OptionList';
import { SettingsPage } from './settings/SettingsPage';
import { Note } from './settings/SettingsTexts';

/** In minutes before the departure; null for no reminder. */
const times = [null, 0, 5, 10, 15, 30, 60];

export const DepartureAlertTimeScreen = () => {
  const dispatch = useAppDispatch();
  return (
    <SettingsPage noTopPadding>
      <OptionList
        options={times.map(value => ({ value, text: derriveDepartureAlertTimeText(value) }))}
        selected={useAppSelector(preferencesSelectors.getDepartureAlertTime)}
        onSelect={minutes => dispatch(preferencesActions.setDepartureAlertTime(minutes))}
        hint={t('acc_option_unchecked_hint')}
        focusesSelected
      />
      <Note>{t('departure_notification_setting_description')}</Note>
    </SettingsPage>
  );
};
