import { goToNFCSetting } from '@/device/cardReader';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { Hint } from '../Hint';
import { CardScanAnimation } from './CardScanAnimation';
import { ReadingPage } from './ReadingPage';

interface Props {
  isNfcOn: boolean;
  onStart: () => void;
  /** Undefined if the traveller comes from the form for typed numbers. */
  onManually?: () => void;
}

/** The first step, before scanning. */
export const StartView = ({ isNfcOn, onStart, onManually }: Props) => {
  const start = t('link_subscription_nfc_start_scan');
  const buttons = (
    <>
      {isNfcOn ? (
        <Button
          text={start}
          accessibilityLabel={start.toLowerCase()}
          accessibilityHint={t('link_subscription_nfc_start_scan_hint')}
          onPress={onStart}
        />
      ) : (
        <Button
          text={t('link_subscription_nfc_error_disabled_button')}
          accessibilityHint={t('link_subscription_nfc_error_disabled_button_hint')}
          onPress={() => void goToNFCSetting()}
        />
      )}
      {onManually && (
        <Button type="secondary" text={t('link_subscription_nfc_add_manually')} onPress={onManually} />
      )}
    </>
  );
  return (
    <ReadingPage buttons={buttons}>
      <CardScanAnimation />
      {isNfcOn ? (
        <>
          <AccessibilityFocuser>
            <Text large bold accessibilityRole="header" style={{ textAlign: 'center' }}>
              {t('link_subscription_nfc_title')}
            </Text>
          </AccessibilityFocuser>
          <Text style={{ textAlign: 'center' }}>{t('link_subscription_nfc_description_android')}</Text>
          <Hint text={t('link_subscription_nfc_hint_android')} />
        </>
      ) : (
        <Text style={{ textAlign: 'center' }}>{t('link_subscription_nfc_error_disabled_description')}</Text>
      )}
    </ReadingPage>
  );
};
