import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { QR } from '@/shared/QR';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';
import type { PTO } from '../sdk/operators';
import type { TicketCode } from './useTicketCode';

const captions: Partial<Record<PTO, TextKey>> = {
  RV: 'tolvia_scan_this_qr_code',
  QUVA: 'tolvia_scan_this_code_at_entrance',
  ZERL: 'tolvia_scan_this_code',
};

interface Props {
  pto?: PTO;
  code: TicketCode;
  onPress: () => void;
}

const centred = { textAlign: 'center' } as const;

/** The code, or the reason why there is none. */
export const CodeArea = ({ pto, code: { type, value, isMissing }, onPress }: Props) => {
  if (isMissing) {
    return (
      <Text accessibilityLiveRegion="polite" style={[centred, { paddingVertical: 48 }]}>
        {t('tolvia_code_missing')}
      </Text>
    );
  }
  if (!value) return <LoadingIndicator />;
  const caption = pto && captions[pto];
  return (
    <SafeTouchable
      accessible
      accessibilityRole="button"
      accessibilityLabel={t('qr_code_caption')}
      accessibilityHint={t('acc_qr_code_caption_hint')}
      onPress={onPress}
      style={{ alignItems: 'center', gap: 16 }}
    >
      <QR value={value} qrType={type} hideBanner={pto !== 'RV'} />
      {caption && <Text style={centred}>{t(caption)}</Text>}
    </SafeTouchable>
  );
};
