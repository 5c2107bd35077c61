import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { Platform, View, type ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { asCard } from '@/shared/asCard';
import { ChevronDown } from '@/shared/icons';
import { Voucher } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { useKeyboardState } from '@/shared/sharedHooks';
import { Text } from '@/shared/Text';
import type { TextInputCommands } from '@/shared/TextInput';
import { t } from '@/utils/translate';
import { formatVoucherCode, isLongEnough } from './code';
import { rateLimitIn } from './refusal';
import { useVoucher } from './useVoucher';
import { VoucherCardNis } from './VoucherCardNis';
import { VoucherDialogs } from './VoucherDialogs';
import { VoucherField } from './VoucherField';

interface Props {
  scrollViewRef: RefObject<ScrollView | null>;
  /** A code from a link, which is submitted automatically. */
  voucher?: string;
}

const Card = styled.View<{ $room: number }>`
  margin: 16px 24px ${({ $room }) => $room}px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

const TouchableRow = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px;
`;

const Separator = styled.View`
  height: 2px;
  background-color: ${({ theme }) => theme.voucherCard.separator};
`;

const RetryError = styled.View`
  padding: 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.voucherCard.nis.background};
`;

/** In points: scrolls the field above the keyboard. */
const KEYBOARD_ROOM = Platform.OS === 'ios' ? 300 : 72;
const SOON = 50;

/** Redeems a code for a ticket. */
export const VoucherCard = ({ scrollViewRef, voucher }: Props) => {
  const run = useVoucher();
  const { error, isBusy } = run;
  const [isOpen, setOpen] = useState(Boolean(voucher));
  const linkedCode = formatVoucherCode(voucher ?? '');
  const [code, setCode] = useState(linkedCode);
  const { isOpen: hasKeyboard } = useKeyboardState();
  const field = useRef<TextInputCommands>(null);
  const limit = rateLimitIn(error);

  const type = (text: string) => {
    setCode(formatVoucherCode(text));
    run.forgetError();
  };
  const showAll = () => scrollViewRef.current?.scrollToEnd({ animated: true });

  const submitFromLink = useEffectEvent(() => {
    // It was refused already, and each wrong code counts as an attempt.
    if (error && code === linkedCode) return;
    // The traveller may have emptied the field.
    setCode(linkedCode);
    run.submit(linkedCode);
  });
  const keepInSight = useEffectEvent(showAll);
  useEffect(() => {
    if (!voucher) return undefined;
    const timers = [setTimeout(() => keepInSight(), 1000), setTimeout(() => submitFromLink(), 2000)];
    return () => timers.forEach(clearTimeout);
  }, [voucher]);

  // Scrolls down, since the keyboard or the reason of a refusal would cover the button.
  const isTyping = isOpen && hasKeyboard;
  useEffect(() => {
    if (!isTyping && !error) return undefined;
    const timer = setTimeout(() => keepInSight(), SOON);
    return () => clearTimeout(timer);
  }, [isTyping, error]);

  const toggle = () => {
    setOpen(!isOpen);
    setTimeout(() => {
      showAll();
      if (isOpen) field.current?.blur();
      else field.current?.focus();
    }, SOON);
  };

  return (
    <>
      <Card {...asCard} $room={hasKeyboard ? KEYBOARD_ROOM : 24}>
        <TouchableRow
          {...accessibilityProps({ accessibilityState: { expanded: isOpen } })}
          accessibilityRole="button"
          onPress={toggle}
        >
          <Voucher large />
          <Text bold style={{ flex: 1 }}>
            {t('voucher_card_title')}
          </Text>
          <View style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
            <ChevronDown large />
          </View>
        </TouchableRow>
        {isOpen && (
          <>
            <Separator />
            <View style={{ padding: 16 }}>
              {limit ? (
                <RetryError>
                  <Text color="font.redColor">{t('voucher_error_max_retries', { ...limit })}</Text>
                </RetryError>
              ) : (
                <>
                  <VoucherField
                    ref={field}
                    code={code}
                    setCode={type}
                    canSubmit={isLongEnough(code) && !run.isProfileLoading}
                    isBusy={isBusy}
                    hasError={Boolean(error)}
                    onSubmit={() => run.submit(code)}
                  />
                  <VoucherCardNis error={error} />
                </>
              )}
            </View>
          </>
        )}
      </Card>
      <VoucherDialogs run={run} code={code} />
    </>
  );
};
