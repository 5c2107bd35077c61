import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors, type ThemeSetting } from '@/store/preferences';
import { t } from '@/utils/translate';
import { OptionList } from './settings/OptionList';
import { SettingsPage } from './settings/SettingsPage';
import { themeKeys } from './settings/themes';

const settings = Object.keys(themeKeys) as ThemeSetting[];

export const DarkModeScreen = () => {
  const dispatch = useAppDispatch();
  return (
    <SettingsPage noTopPadding>
      <OptionList
        options={settings.map(value => ({ value, text: t(themeKeys[value]) }))}
        selected={useAppSelector(preferencesSelectors.getCurrentThemeSetting)}
        onSelect={setting => dispatch(preferencesActions.setCurrentThemeSetting(setting))}
      />
    </SettingsPage>
  );
};
