import { BulletList } from '@/shared/BulletList';
import { Button } from '@/shared/Button';
import { CheckYellow } from '@/shared/moreIcons';
import { Picture } from '@/shared/Picture';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { ReadingPage } from './ReadingPage';

interface Props {
  error?: string;
  onDismiss: () => void;
}

/**
 * The server doesn't know the card: a new one needs some time, one of another operator has to be registered in a
 * shop.
 */
export const SubscriptionNotFoundError = ({ error, onDismiss }: Props) => {
  const isOwn = error === 'SUBSCRIPTIONS_RAVELO_PIVEX_NOT_FOUND';
  const bullets = isOwn
    ? [
        t('link_subscription_nfc_error_unknown_card_rv_description1'),
        t('link_subscription_nfc_error_unknown_card_rv_description2'),
      ]
    : [
        t('link_subscription_nfc_error_unknown_card_description1'),
        t('link_subscription_nfc_error_unknown_card_description2'),
      ];
  return (
    <ReadingPage buttons={<Button text={t('ok')} onPress={onDismiss} />}>
      <Picture name={isOwn ? 'searchCard' : 'store'} style={{ width: 120, height: 120 }} />
      <Text XL bold accessibilityRole="header" style={{ textAlign: 'center' }}>
        {t('link_subscription_nfc_error_unknown_card')}
      </Text>
      <BulletList bullets={bullets} bulletIcon={<CheckYellow large />} />
    </ReadingPage>
  );
};
