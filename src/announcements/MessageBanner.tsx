import { useEffect } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { moreActions, moreSelectors, type MessageTab } from '@/content/store';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Close } from '@/shared/icons';
import { Info } from '@/shared/homeIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { getPropertyForLanguage, t } from '@/utils/translate';

const Banner = styled.View`
  background-color: ${({ theme }) => theme.messageBanner.background};
`;

const row = { flexDirection: 'row', alignItems: 'center', minHeight: 55 } as const;

const Message = styled(SafeTouchable)`
  min-height: 55px;
  padding: 8px 12px 8px 16px;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  outline-offset: -4px;
`;

const Title = styled(Text)`
  flex: 1;
`;

const Dismiss = styled(SafeTouchable)`
  width: 56px;
  height: 55px;
  align-items: center;
  justify-content: center;
  outline-offset: -4px;
`;

interface Props {
  tab: MessageTab;
  /** Style of the screen's content column, to align the message with it. */
  frame?: ViewStyle;
}

/** The operator's latest message for a tab. Stays until it is closed, also after it was read. */
export const MessageBanner = ({ tab, frame }: Props) => {
  const theme = useTheme();
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const message = useAppSelector(moreSelectors.getNextEmergencyMessage(tab));
  const hasMessage = Boolean(message);

  // Loaded in advance, so that the message can also be opened offline.
  useEffect(() => {
    if (hasMessage) import('./MessageDetailScreen').catch(() => undefined);
  }, [hasMessage]);

  if (!message) return null;

  const { text } = theme.messageBanner;
  const title = getPropertyForLanguage(message.title);
  const open = () => {
    dispatch(moreActions.markAsRead(message.uuid));
    void logEvent('PRESS_INFOBANNER');
    navigate(Screens.MESSAGE_DETAIL, { message });
  };
  return (
    // With a keyboard the focus isn't moved; screen readers announce the message.
    <Banner accessibilityLiveRegion="polite">
      <View style={[row, frame]}>
        <AccessibilityFocuser disabled={Platform.OS === 'web'} style={{ flex: 1 }}>
          <Message
            accessibilityRole="button"
            accessibilityLabel={`${t('acc_emergency_message_label')} ${title}`}
            accessibilityHint={t('acc_emergency_message_hint')}
            onPress={open}
          >
            <Info large tintColor={text} />
            <Title medium numberOfLines={2} color="messageBanner.text">
              {title}
            </Title>
          </Message>
        </AccessibilityFocuser>
        <Dismiss
          accessibilityRole="button"
          accessibilityLabel={t('acc_emergency_message_dismiss_label')}
          accessibilityHint={t('acc_emergency_message_dismiss_hint')}
          onPress={() => dispatch(moreActions.dismissMessage(message.uuid))}
        >
          <Close large tintColor={text} />
        </Dismiss>
      </View>
    </Banner>
  );
};
