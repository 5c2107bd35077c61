import { WALKING_SPEED_KEYS, WALKING_SPEEDS } from '@/route/routeplannerConstants';
import { getWalkingSpeed, setSelectedWalkingSpeed } from '@/route/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { OptionList } from './settings/OptionList';
import { SettingsPage } from './settings/SettingsPage';
import { Note } from './settings/SettingsTexts';

export const WalkingSpeedScreen = () => {
  const dispatch = useAppDispatch();
  return (
    <SettingsPage noTopPadding>
      <OptionList
        options={WALKING_SPEEDS.map(value => ({ value, text: t(WALKING_SPEED_KEYS[value]) }))}
        selected={useAppSelector(getWalkingSpeed)}
        onSelect={speed => dispatch(setSelectedWalkingSpeed(speed))}
      />
      <Note>{t('settings_walking_speed_description')}</Note>
    </SettingsPage>
  );
};
