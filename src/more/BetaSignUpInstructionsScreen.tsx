import { t } from '@/utils/translate';
import { BetaPage } from './beta/BetaPage';
import { openStore } from './beta/openStore';
import { Step } from './beta/Step';
import { StoreIcon } from './beta/StoreIcon';

/** How to get the beta version from the Android store. */
export const BetaSignUpInstructionsScreen = () => (
  <BetaPage>
    <Step
      title={t('beta_android_step1_title')}
      description={t('beta_android_step1_description')}
      icon={<StoreIcon />}
      button={{
        text: t('beta_android_step1_button'),
        hint: t('acc_join_beta_participate_btn_hint'),
        onPress: () => void openStore('PRESS_BETA_SUBSCRIBE_ANDROID', { hasWebPage: false }),
      }}
    />
    <Step
      title={t('beta_android_step2_title')}
      description={t('beta_android_step2_description')}
      button={{
        text: t('beta_android_step2_button'),
        hint: t('acc_join_beta_playstore_btn_hint'),
        onPress: () => void openStore('PRESS_BETA_INSTALL_ANDROID', { hasWebPage: false }),
      }}
    />
  </BetaPage>
);
