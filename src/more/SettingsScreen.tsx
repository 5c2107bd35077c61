import { Suspense, useState, type ComponentProps } from 'react';
import styled from 'styled-components/native';
import { isDeveloperBuild, SOCIAL_PAGE_ADDRESS } from '@/config/buildConfig';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { Build } from './settings/Build';
import { ListGroup } from './settings/ListGroup';
import { ListItem } from './settings/ListItem';
import { ResetAlert } from './settings/ResetAlert';
import { SettingsPage } from './settings/SettingsPage';
import { Value } from './settings/SettingsTexts';
import { getPrivacyUrl, getTermsAndConditionsUrl } from './settings/webPages';

// Never loaded in builds for travellers.
const DeveloperSection = lazyWithRetry(
  async () => (await import('./developer/DeveloperSection')).DeveloperSection,
);

const Groups = styled.View`
  width: 100%;
  gap: 24px;
`;

type Item = ComponentProps<typeof ListItem>;

/** A row that opens a web page. */
const pageRow = (id: string, text: string, address: string, accessibilityHint: string): Item => ({
  id,
  text,
  accessibilityRole: 'link',
  accessibilityHint,
  onPress: () => void openInAppBrowser(address),
});

export const SettingsScreen = () => {
  const navigate = useNavigate();
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [isResetAsked, setResetAsked] = useState(false);

  const own: Item[] = [
    {
      id: 'SETTINGS_LANGUAGE',
      text: t('language'),
      accessibilityHint: t('acc_tap_to_change_language_hint'),
      renderCustom: () => <Value>{t(language)}</Value>,
      onPress: () => navigate(Screens.CHOOSE_LANGUAGE),
    },
    {
      id: 'NOTIFICATION_SETTINGS',
      text: t('settings_notifications'),
      onPress: () => navigate(Screens.NOTIFICATION_SETTINGS),
    },
    {
      id: 'SETTINGS_TOGGLE_PERMISSIONS_BAR',
      text: t('permissions'),
      onPress: () => navigate(Screens.PERMISSIONS),
    },
    {
      id: 'SETTINGS_PERSONALISE_APP',
      text: t('personalise_app_setting'),
      onPress: () => navigate(Screens.PERSONALISE_APP),
    },
  ].map(item => ({ ...item, showChevron: true }));

  const groups: (Item[] | false)[] = [
    own,
    isDeveloperBuild && [
      {
        id: 'SETTINGS_CHANGELOG',
        text: 'Changelog',
        showChevron: true,
        onPress: () => navigate(Screens.CHANGELOG),
      },
    ],
    [
      pageRow(
        'SETTINGS_RAVELO_FACEBOOK',
        t('ravelo_on_facebook'),
        SOCIAL_PAGE_ADDRESS,
        t('acc_open_social_link_hint', { platform: 'facebook' }),
      ),
    ],
    [
      pageRow(
        'SETTINGS_GENERAL_CONDITIONS',
        t('general_conditions'),
        getTermsAndConditionsUrl(language),
        t('acc_open_webpage_link_hint'),
      ),
      pageRow(
        'SETTINGS_PRIVACY_POLICY',
        t('privacy_policy'),
        getPrivacyUrl(language),
        t('acc_open_webpage_link_hint'),
      ),
    ],
    [{ id: 'SETTINGS_RESET_APP', text: 'Reset app', onPress: () => setResetAsked(true) }],
  ];

  return (
    <SettingsPage>
      <Groups>
        {groups
          .filter(items => items !== false)
          .map(items => (
            <ListGroup key={items[0]!.id}>
              {items.map((item, index) => (
                <ListItem key={item.id} {...item} showBottomSeparator={index < items.length - 1} />
              ))}
            </ListGroup>
          ))}
        {isDeveloperBuild && (
          <Suspense fallback={null}>
            <DeveloperSection />
          </Suspense>
        )}
      </Groups>
      <Build />
      <ResetAlert visible={isResetAsked} onClose={() => setResetAsked(false)} />
    </SettingsPage>
  );
};
