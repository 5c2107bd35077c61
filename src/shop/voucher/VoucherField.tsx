import type { Ref } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { ArrowRight } from '@/shared/icons';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { TextInput, type TextInputCommands } from '@/shared/TextInput';
import { t } from '@/utils/translate';

interface Props {
  ref: Ref<TextInputCommands>;
  code: string;
  setCode: (text: string) => void;
  canSubmit: boolean;
  isBusy: boolean;
  hasError: boolean;
  onSubmit: () => void;
}

const InputRow = styled.View`
  flex-direction: row;
  align-items: stretch;
  gap: 8px;
`;

const Arrow = styled(SafeTouchable)<{ $dim: boolean }>`
  width: 50px;
  height: 50px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.button.primary.background};
  opacity: ${({ $dim }) => ($dim ? 0.5 : 1)};
`;

export const VoucherField = ({ ref, code, setCode, canSubmit, isBusy, hasError, onSubmit }: Props) => {
  const theme = useTheme();
  const ink = theme.button.primary.text;
  const isDisabled = !canSubmit || isBusy;
  return (
    <InputRow>
      <TextInput
        containerStyle={{
          flex: 1,
          height: 50,
          paddingHorizontal: 12,
          borderRadius: 8,
          backgroundColor: theme.voucherCard.input.background[isBusy ? 'disabled' : 'default'],
        }}
        ref={ref}
        placeholder={t('voucher_card_input_placeholder')}
        accessibilityLabel={t('voucher_card_input_placeholder')}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="send"
        showClearButton
        editable={!isBusy}
        error={hasError}
        value={code}
        onChangeText={setCode}
      />
      <Arrow
        {...accessibilityProps({ accessibilityState: { disabled: isDisabled, busy: isBusy } })}
        accessibilityRole="button"
        accessibilityLabel={t('voucher_card_dialog_redeem')}
        // No delay is needed, since the button is disabled while it is busy.
        disableTimeInMs={0}
        disabled={isDisabled}
        onPress={onSubmit}
        $dim={isDisabled}
      >
        {isBusy ? <LoadingIndicator color={ink} /> : <ArrowRight large tintColor={ink} />}
      </Arrow>
    </InputRow>
  );
};
