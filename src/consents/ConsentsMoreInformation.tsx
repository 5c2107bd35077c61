import type { StyleProp, TextStyle } from 'react-native';
import { getConfig, getConsentCopyConfig } from '@/config/remoteConfig';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { Text, type TextProps } from '@/shared/Text';
import { useLink } from '@/shared/useLink';
import { getPropertyForLanguage, t } from '@/utils/translate';

interface Props extends TextProps {
  /** For the whole sentence; all other properties are also passed to the links. */
  style?: StyleProp<TextStyle>;
}

const Link = ({ address, ...text }: TextProps & { address?: string }) => (
  <Text {...text} underline {...useLink(address, () => void openInAppBrowser(address))} />
);

/** Links to the privacy policy. */
export const ConsentsMoreInformation = ({ style, ...text }: Props) => {
  const copy = getPropertyForLanguage(getConsentCopyConfig(getConfig())) || undefined;
  const { privacyPolicyUrl, cookiePolicyUrl } = copy?.moreInfo ?? {};
  return (
    <Text {...text} style={style}>
      {t('consents_more_information')}{' '}
      <Link {...text} address={privacyPolicyUrl}>
        {t('consents_privacy_policy')}
      </Link>{' '}
      {t('and')}{' '}
      <Link {...text} address={cookiePolicyUrl}>
        {t('consents_cookie_policy')}
      </Link>
      .
    </Text>
  );
};
