import { useState } from 'react';
import { restart } from '@/device/updates';
import type { ScreenProps } from '@/navigation/navigation';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { Alert } from '@/shared/Alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { useTolvia } from '@/tolvia/TolviaContext';
import { loadLanguage, t, type LanguageCode, type TextKey } from '@/utils/translate';
import { OptionList } from './settings/OptionList';
import { SettingsPage } from './settings/SettingsPage';

const languages: { value: LanguageCode; key: TextKey }[] = [
  { value: 'en', key: 'english' },
  { value: 'nl', key: 'dutch' },
  { value: 'fr', key: 'french' },
];

/** Restarts the app after a change, since open screens keep their texts. */
export const ChooseLanguageScreen = ({ navigation }: ScreenProps<'ChooseLanguage'>) => {
  const dispatch = useAppDispatch();
  const { presentMessage } = useNotificationManager();
  const tolvia = useTolvia();
  const current = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [mustRestart, setMustRestart] = useState(false);

  const choose = async (language: LanguageCode) => {
    if (language === current) return navigation.goBack();
    try {
      // Loaded first: offline in a browser, the app couldn't restart without the texts.
      await loadLanguage(language);
    } catch {
      await loadLanguage(current);
      presentMessage({ message: t('error_description_no_internet') });
      return;
    }
    dispatch(preferencesActions.setLanguage(language));
    try {
      tolvia.setLanguage(language);
    } catch (error) {
      console.log('The joint ticket keeps its language until the new start', error);
    }
    setMustRestart(true);
  };

  return (
    <SettingsPage noTopPadding>
      <OptionList
        options={languages.map(({ value, key }) => ({ value, text: t(key) }))}
        selected={current}
        onSelect={language => void choose(language)}
      />
      <Alert
        visible={mustRestart}
        forceAccept
        title={t('language_changed_title')}
        description={t('language_changed_body')}
        actionButtonText={t('language_changed_restart')}
        actionButtonOnPress={() => {
          setMustRestart(false);
          void restart();
        }}
      />
    </SettingsPage>
  );
};
