import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { WALKING_SPEED_KEYS } from '@/route/routeplannerConstants';
import { getWalkingSpeed } from '@/route/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { ListGroup } from './settings/ListGroup';
import { ListItem } from './settings/ListItem';
import { SettingsPage } from './settings/SettingsPage';
import { Note, Value } from './settings/SettingsTexts';
import { SwitchItem } from './settings/SwitchItem';
import { themeKeyOf } from './settings/themes';

const { areLastStopsVisible, areVehicleNumbersVisible, getCurrentThemeSetting } = preferencesSelectors;

/** Settings for the theme and for departures. */
export const PersonaliseAppScreen = () => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const theme = t(themeKeyOf(useAppSelector(getCurrentThemeSetting)));
  const speed = t(WALKING_SPEED_KEYS[useAppSelector(getWalkingSpeed)] ?? WALKING_SPEED_KEYS.fast);
  return (
    <SettingsPage noTopPadding>
      <ListGroup>
        <ListItem
          id="SETTINGS_DARK_MODE"
          text={t('settings_dark_mode')}
          renderCustom={() => <Value>{theme}</Value>}
          showChevron
          onPress={() => navigate(Screens.DARK_MODE)}
        />
        <ListItem
          id="SETTINGS_REALTIME_VIEW"
          text={t('rt_settings_title')}
          showChevron
          onPress={() => navigate(Screens.RT_PICKER_SCREEN)}
        />
        <ListItem
          id="SETTINGS_WALKING_SPEED"
          text={t('settings_walking_speed_title')}
          renderCustom={() => <Value>{speed}</Value>}
          showChevron
          onPress={() => navigate(Screens.WALKING_SPEED)}
        />
        <SwitchItem
          id="LAST_STOPS_ENABLED"
          text={t('show_final_stop')}
          value={useAppSelector(areLastStopsVisible)}
          onChange={value => dispatch(preferencesActions.setAreLastStopsVisible(value))}
        />
        <SwitchItem
          id="VEHICLE_NUMBERS_ENABLED"
          text={t('show_vehicle_numbers')}
          value={useAppSelector(areVehicleNumbersVisible)}
          onChange={value => dispatch(preferencesActions.setAreVehicleNumbersVisible(value))}
          showBottomSeparator={false}
        />
      </ListGroup>
      <Note>{t('show_vehicle_numbers_hint')}</Note>
    </SettingsPage>
  );
};
