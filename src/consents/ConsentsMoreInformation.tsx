import type { GestureResponderEvent, StyleProp, TextStyle } from 'react-native';
import { getConfig, getConsentCopyConfig } from '@/config/remoteConfig';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { Text, type TextProps } from '@/shared/Text';
import { getPropertyForLanguage, t } from '@/utils/translate';

interface Props extends TextProps {
  /** For the whole sentence; all other properties are also passed to the links. */
  style?: StyleProp<TextStyle>;
}

/** With `href` it is a real link in a browser, which can be reached by keyboard. */
const linkTo = (href?: string) => ({
  accessibilityRole: 'link' as const,
  href,
  onPress: (event: GestureResponderEvent) => {
    event.preventDefault();
    void openInAppBrowser(href);
  },
});

/** Links to the privacy policy. */
export const ConsentsMoreInformation = ({ style, ...text }: Props) => {
  const copy = getPropertyForLanguage(getConsentCopyConfig(getConfig())) || undefined;
  const { privacyPolicyUrl, cookiePolicyUrl } = copy?.moreInfo ?? {};
  return (
    <Text {...text} style={style}>
      {t('consents_more_information')}{' '}
      <Text {...text} underline {...linkTo(privacyPolicyUrl)}>
        {t('consents_privacy_policy')}
      </Text>{' '}
      {t('and')}{' '}
      <Text {...text} underline {...linkTo(cookiePolicyUrl)}>
        {t('consents_cookie_policy')}
      </Text>
      .
    </Text>
  );
};
