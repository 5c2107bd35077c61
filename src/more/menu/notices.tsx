import { Platform } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { openURL } from '@/device/links';
import { useAppUpdateContext } from '@/shared/AppUpdateContext';
import { HighlightText } from '@/shared/HighlightText';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { version } from '@/store/deviceInfo';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { isSystemUnsupported } from './isSystemUnsupported';

const Notice = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 56px;
  padding: 12px 16px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.moreScreen.menuItem.invertedBackground};
`;

/** Shown when the store has a newer version. */
export const UpdateNotice = () => {
  const { invertedColor, invertedHighlightColor } = useTheme().moreScreen.menuItem;
  const { shouldUpdate, latestVersion = '', storeUpdateUrl, canOpenUpdateUrl } = useAppUpdateContext();
  const isWanted = useAppSelector(isFeatureEnabledLegacy('show_update_banner'));
  if (!shouldUpdate || !isWanted) return null;

  const newVersionName = t('new_version_name');
  const open = () => {
    if (!storeUpdateUrl || !canOpenUpdateUrl) return;
    openURL(storeUpdateUrl).catch(error => console.error('The store could not be opened', error));
  };
  return (
    <Notice accessibilityRole="button" activeOpacity={canOpenUpdateUrl ? undefined : 1} onPress={open}>
      <HighlightText
        text={t('new_version_available_text', { newVersionName, version: latestVersion })}
        highlight={newVersionName}
        highlightColor={invertedHighlightColor}
        style={{ color: invertedColor }}
      />
      {canOpenUpdateUrl && <ArrowRight large tintColor={invertedHighlightColor} />}
    </Notice>
  );
};

/** Shown when new versions no longer support this phone's system. */
export const UnsupportedSystemNotice = () =>
  isSystemUnsupported(Platform.OS, version) ? (
    <Notice disabled>
      <Text color="moreScreen.menuItem.invertedColor" style={{ flex: 1 }}>
        {t('ios_version_not_supported')}
      </Text>
    </Notice>
  ) : null;
