import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Announcements } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { ArrowRight } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { logEvent } from '@/telemetry/analytics';
import { getPropertyForLanguage, t } from '@/utils/translate';
import type { Subject } from './changes/kinds';

interface Props extends Subject, Pick<ViewProps, 'onLayout'> {
  announcements?: Announcements | null;
  /** The event to log at each press. */
  analyticsEvent?: string;
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 12,
    paddingRight: 16,
    borderLeftWidth: 4,
    outlineOffset: -4,
  },
  counter: {
    minWidth: 24,
    minHeight: 24,
    paddingHorizontal: 4,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1 },
});

/** A banner that opens the announcements for a stop or line. */
export const AnnouncementBanner = ({ announcements, analyticsEvent, stop, line, onLayout }: Props) => {
  const { announcementBanner } = useTheme();
  const navigate = useNavigate();
  if (!announcements?.banner) return null;

  const { active, future, bannerCount } = announcements;
  const state = !active?.length && future?.length ? 'future' : 'active';
  const look = announcementBanner[state];
  const text = getPropertyForLanguage(announcements.banner);
  const open = () => {
    if (analyticsEvent) void logEvent(analyticsEvent);
    navigate({
      name: Screens.ANNOUNCEMENTS,
      params: { announcements, stop: stop ?? undefined, line: line ?? undefined },
    });
  };
  return (
    <View onLayout={onLayout}>
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={`${bannerCount} ${text}`}
        accessibilityHint={t('acc_announcement_banner_hint')}
        activeOpacity={0.8}
        onPress={open}
        style={[styles.banner, { backgroundColor: look.background, borderLeftColor: look.leftBorder }]}
      >
        <View style={[styles.counter, { backgroundColor: look.counter.background }]}>
          <Text medium maxFontSizeMultiplier={1.2} color={`announcementBanner.${state}.counter.text`}>
            {bannerCount}
          </Text>
        </View>
        <Text medium color={`announcementBanner.${state}.text`} style={styles.text}>
          {text}
        </Text>
        <ArrowRight large tintColor={look.arrowTintColor} />
      </SafeTouchable>
    </View>
  );
};
