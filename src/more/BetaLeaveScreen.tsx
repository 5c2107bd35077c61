import { Subtitle } from '@/shared/Text';
import { t } from '@/utils/translate';
import { BetaPage } from './beta/BetaPage';
import { openStore } from './beta/openStore';
import { Step } from './beta/Step';

/** How to leave the beta programme. */
export const BetaLeaveScreen = () => (
  <BetaPage>
    <Subtitle bold accessibilityRole="header">
      {t('beta_leave_title')}
    </Subtitle>
    <Step
      title={t('beta_android_leave_step1_title')}
      description={t('beta_android_leave_step1_description')}
      button={{
        text: t('beta_android_leave_step1_button'),
        hint: t('acc_leave_beta_participate_btn_hint'),
        onPress: () => void openStore('PRESS_BETA_UNSUBSCRIBE_ANDROID', { hasWebPage: true }),
      }}
    />
    <Step
      title={t('beta_android_leave_step2_title')}
      description={t('beta_android_leave_step2_description')}
    />
    <Step
      title={t('beta_android_leave_step3_title')}
      description={t('beta_android_leave_step3_description')}
      button={{
        text: t('beta_android_leave_step3_button'),
        hint: t('acc_leave_beta_playstore_btn_hint'),
        onPress: () => void openStore('PRESS_BETA_UNINSTALL_ANDROID', { hasWebPage: true }),
      }}
    />
  </BetaPage>
);
