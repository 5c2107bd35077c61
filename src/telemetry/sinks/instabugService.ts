import { ENABLE_INSTABUG, INSTABUG_TOKEN } from '@/config/buildConfig';
import { isInDarkMode } from '@/store/deviceInfo';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { t } from '@/utils/translate';
import * as bugReporter from '../bugReporter';

export const init = () => {
  if (!ENABLE_INSTABUG) return;
  const language = preferencesSelectors.getCurrentLanguage(getState());
  bugReporter.start({ token: INSTABUG_TOKEN, header: t('feedback_cta'), language });
};

export const showFeedbackDialog = async () => {
  if (ENABLE_INSTABUG) await bugReporter.show(isInDarkMode() ? 'dark' : 'light');
};
