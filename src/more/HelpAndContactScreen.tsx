import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { getConfig, getContactFormUrl } from '@/config/remoteConfig';
import { useFeedbackDialog } from '@/feedback/useFeedbackDialog';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { Alert } from '@/shared/Alert';
import { FAQ, Feedback } from '@/shared/moreIcons';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWidth } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { HelpCard } from './help/HelpCard';
import { Questions } from './help/Questions';

const Page = styled.View`
  width: 100%;
  max-width: ${columnWidth(16)}px;
  align-self: center;
  gap: 8px;
  padding: 24px 16px;
`;

const Title = styled(Text).attrs({ large: true, bold: true, accessibilityRole: 'header' })`
  margin-bottom: 8px;
`;

/** Frequent questions, and the ways to contact the operator. */
export const HelpAndContactScreen = () => {
  const { showFeedbackDialog, hideAccessibility, alertProps } = useFeedbackDialog();
  const hasContactForm = useAppSelector(isFeatureEnabled('contact_form'));

  const openContactForm = () => {
    void openInAppBrowser(getPropertyForLanguage(getContactFormUrl(getConfig())) ?? undefined);
    void logEvent('PRESS_WEB_CONTACT_FORM');
  };
  const giveFeedback = () => {
    void showFeedbackDialog();
    void logEvent('PRESS_INSTABUG_BUTTON');
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView {...accessibilityProps({ accessibilityElementsHidden: hideAccessibility })}>
        <Page>
          <AccessibilityFocuser>
            <Title>{t('help_and_contact_frequently_asked_questions')}</Title>
          </AccessibilityFocuser>
          <Questions />
          <Title style={{ marginTop: 24 }}>{t('help_and_contact_other_questions_or_feedback')}</Title>
          {hasContactForm && (
            <HelpCard
              icon={<FAQ large />}
              text={t('help_and_contact_questions_and_contact')}
              onPress={openContactForm}
            />
          )}
          <HelpCard icon={<Feedback large />} text={t('help_and_contact_feedback')} onPress={giveFeedback} />
        </Page>
      </ScrollView>
      <Alert {...alertProps} />
    </NonCenteredSceneContainer>
  );
};
