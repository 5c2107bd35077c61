import { useTheme } from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { BigCheck, Clear } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { ReadingPage } from './ReadingPage';

const large = { width: 120, height: 120 };

const Title = ({ text }: { text: string }) => (
  <AccessibilityFocuser>
    <Text XL bold accessibilityRole="header" style={{ textAlign: 'center' }}>
      {text}
    </Text>
  </AccessibilityFocuser>
);

export const LinkingView = () => (
  <ReadingPage>
    <LoadingIndicator size={60} />
    <Title text={t('link_subscription_nfc_loading')} />
  </ReadingPage>
);

export const SuccessView = () => (
  <ReadingPage>
    <BigCheck style={large} />
    <Title text={t('link_subscription_nfc_success_title')} />
  </ReadingPage>
);

interface Props {
  onRetry: () => void;
  onManually?: () => void;
}

export const FailureView = ({ onRetry, onManually }: Props) => (
  <ReadingPage
    buttons={
      <>
        <Button text={t('try_again')} onPress={onRetry} />
        {onManually && (
          <Button type="secondary" text={t('link_subscription_nfc_add_manually')} onPress={onManually} />
        )}
      </>
    }
  >
    <Clear tintColor={useTheme().font.redColor} style={large} />
    <Title text={t('link_subscription_nfc_error_title')} />
    <Text style={{ textAlign: 'center' }}>{t('link_subscription_nfc_error_description')}</Text>
  </ReadingPage>
);
