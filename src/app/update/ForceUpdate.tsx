import { Platform } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { APP_STORE_ADDRESS, PLAY_STORE_LINK } from '@/config/buildConfig';
import { canOpenURL, openURL } from '@/device/links';
import { reload } from '@/device/updates';
import { Button } from '@/shared/Button';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { Picture } from '@/shared/Picture';
import { SafeArea } from '@/shared/SafeArea';
import { Text } from '@/shared/Text';
import { isIOS } from '@/store/deviceInfo';
import { t } from '@/utils/translate';

const Page = styled(SafeArea)`
  flex: 1;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Block = styled.View`
  width: 100%;
  max-width: 528px;
  align-self: center;
  padding: 24px 24px 12px;
`;

const Title = styled(Text)`
  font-size: 24px;
  line-height: 30px;
  text-align: center;
`;

const Description = styled(Text)`
  margin: 12px 0 24px;
  font-size: 18px;
  line-height: 24px;
  text-align: center;
`;

const openStore = async () => {
  if (isIOS()) return openInAppBrowser(APP_STORE_ADDRESS);
  // A browser gets the new version by reloading; at a new address, its service worker may answer with the old one.
  if (Platform.OS === 'web') return reload();
  // Phones without this store have no other one to open.
  if (await canOpenURL(PLAY_STORE_LINK)) await openURL(PLAY_STORE_LINK);
};

/** Replaces the app when its version is no longer supported. */
export const ForceUpdate = () => (
  <Page>
    <Picture name="update" style={{ flex: 1 }} />
    <SafeAreaView edges={['bottom', 'left', 'right']}>
      <Block>
        <Title bold accessibilityRole="header" aria-level={1}>
          {t('forced_update_title')}
        </Title>
        <Description light>{t('forced_update_description')}</Description>
        <Button text={t('forced_update_cta')} onPress={() => void openStore().catch(() => undefined)} />
      </Block>
    </SafeAreaView>
  </Page>
);
