import { View } from 'react-native';
import styled from 'styled-components/native';
import { useProfile } from '@/profile/useProfile';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { BigCheck } from '@/shared/moreIcons';
import { Subtitle, Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

interface Props {
  isVisible: boolean;
  onConfirm: () => void;
}

const Head = styled.View`
  align-items: center;
  gap: 16px;
  padding: 40px 24px 0;
`;

export const LinkSubscriptionSuccessModal = ({ isVisible, onConfirm }: Props) => {
  const name = useProfile({ fetchPolicy: 'cache-only' }).data?.profile?.person?.givenName;
  const tip = t('link_subscription_success_tip1');
  const confirm = () => {
    void logEvent('LINK_PIVEX_SUCCESS');
    onConfirm();
  };
  return (
    <Dialog visible={isVisible} allowHeaderBehindClose onDialogClose={confirm}>
      <Dialog.Header>
        <Head>
          <BigCheck style={{ width: 100, height: 100 }} />
          <AccessibilityFocuser focusDelay={500}>
            <Subtitle bold accessibilityRole="header" style={{ textAlign: 'center' }}>
              {name
                ? t('link_subscription_success_title', { name })
                : t('link_subscription_success_title_no_name')}
            </Subtitle>
          </AccessibilityFocuser>
        </Head>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 24, gap: 12 }}>
          <Text light accessibilityLabel={tip.toLowerCase()}>
            {tip}
          </Text>
          <Text light>{t('link_subscription_success_tip2')}</Text>
        </View>
      </Dialog.Content>
      <Dialog.Footer>
        <View style={{ padding: 16, paddingTop: 0 }}>
          <Button text={t('link_subscription_success_button')} onPress={confirm} />
        </View>
      </Dialog.Footer>
    </Dialog>
  );
};
