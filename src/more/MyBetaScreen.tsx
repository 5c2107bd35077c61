import { View } from 'react-native';
import { TESTERS_GROUP_ADDRESS } from '@/config/buildConfig';
import { useFeedbackForm } from '@/feedback/useFeedbackForm';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Subtitle, Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { BetaPage } from './beta/BetaPage';
import { DotRow } from './profile/DotRow';

const points = ['my_beta_bullet1', 'my_beta_bullet2', 'my_beta_bullet3'] as const;

/** Information for beta testers, with links for their feedback. */
export const MyBetaScreen = () => {
  const navigate = useNavigate();
  const openFeedbackForm = useFeedbackForm();
  return (
    <BetaPage>
      <Subtitle bold accessibilityRole="header">
        {t('my_beta_title')}
      </Subtitle>
      {points.map(key => (
        <DotRow key={key}>{t(key)}</DotRow>
      ))}
      <Button
        text={t('my_beta_cta_primary')}
        accessibilityHint={t('acc_beta_feedback_btn_hint')}
        onPress={() => void openFeedbackForm()}
      />
      <Button
        type="secondary"
        text={t('my_beta_cta_secondary')}
        accessibilityHint={t('acc_beta_fb_btn_hint')}
        onPress={() => void openInAppBrowser(TESTERS_GROUP_ADDRESS)}
      />
      <View style={{ flex: 1 }} />
      <SafeTouchable
        accessibilityRole="button"
        accessibilityHint={t('acc_leave_beta_btn_hint')}
        hitSlop={16}
        onPress={() => navigate(Screens.BETA_LEAVE)}
      >
        <Text small bold color="font.redColor" style={{ textAlign: 'center' }}>
          {t('my_beta_cta_leave')}
        </Text>
      </SafeTouchable>
    </BetaPage>
  );
};
