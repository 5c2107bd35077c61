import styled, { useTheme } from 'styled-components/native';
import { useFeedbackDialog } from '@/feedback/useFeedbackDialog';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Alert } from '@/shared/Alert';
import { HighlightText } from '@/shared/HighlightText';
import { Close } from '@/shared/icons';
import { InfoBlueCircle } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { getFontFamily } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';

const Banner = styled.View`
  flex-direction: row;
  align-items: center;
  border-left-width: 2px;
  border-left-color: ${({ theme }) => theme.routeplanner.realtimeBanner.border};
  background-color: ${({ theme }) => theme.routeplanner.realtimeBanner.background};
`;

const Message = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 12px 8px 12px 12px;
  outline-offset: -4px;
`;

const Dismiss = styled(SafeTouchable)`
  width: 48px;
  height: 48px;
  align-items: center;
  justify-content: center;
  outline-offset: -4px;
`;

/** Asks for ideas for new widgets. Closed for good by the traveller. */
export const HomeScreenBetaBanner = () => {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const isClosed = useAppSelector(preferencesSelectors.getHasSeenHomeScreenFeedbackRequest);
  const { showFeedbackDialog, alertProps } = useFeedbackDialog();
  if (isClosed) return null;
  return (
    <Banner>
      <AccessibilityFocuser style={{ flex: 1 }}>
        <Message
          accessibilityRole="button"
          accessibilityLabel={t('widget_suggestion_banner')}
          onPress={() => void showFeedbackDialog()}
        >
          <InfoBlueCircle large />
          <HighlightText
            text={t('widget_suggestion_banner')}
            highlight={t('widget_suggestion_banner_highlight')}
            highlightColor={theme.interaction}
            showHighlightedAsBold
            boldStyle={{ fontFamily: getFontFamily(theme, { medium: true }), fontSize: 16 }}
          />
        </Message>
      </AccessibilityFocuser>
      <Dismiss
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        onPress={() => dispatch(preferencesActions.setHasSeenHomeScreenFeedbackRequest(true))}
      >
        <Close large tintColor={theme.font.defaultColor} />
      </Dismiss>
      <Alert {...alertProps} />
    </Banner>
  );
};
