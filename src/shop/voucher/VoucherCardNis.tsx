import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { refusalText } from './refusal';

/** Explains why a code can't be redeemed. */
export const VoucherCardNis = ({ error }: { error?: unknown }) =>
  error ? (
    <Text small color="font.redColor" accessibilityRole="alert" style={{ marginTop: 8 }}>
      {t(refusalText(error))}
    </Text>
  ) : null;
