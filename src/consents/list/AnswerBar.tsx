import { useContext, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Button } from '@/shared/Button';
import { columnWidth } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

const Bar = styled.View<{ $inset: number }>`
  width: 100%;
  align-items: center;
  padding: 12px 16px ${({ $inset }) => Math.max(12, $inset)}px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.separator};
  background-color: ${({ theme }) => theme.screen.subtleBackground};
`;

/** Side by side, or below each other if the texts are long. */
const Buttons = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 12px;
  width: 100%;
  max-width: ${columnWidth()}px;
`;

const Wide = styled(Button)`
  flex-grow: 1;
  max-width: 100%;
`;

interface Props {
  /** There are unsaved changes, so only "save" is shown. */
  canSave: boolean;
  isInEditMode: boolean;
  isSaving: boolean;
  onSave: () => void;
  onEdit: () => void;
  onAcceptAll: () => void;
  onRefuseAll: () => void;
}

export const AnswerBar = ({
  canSave,
  isInEditMode,
  isSaving,
  onSave,
  onEdit,
  onAcceptAll,
  onRefuseAll,
}: Props) => {
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const bar = (buttons: ReactNode) => (
    <Bar $inset={inset}>
      <Buttons>{buttons}</Buttons>
    </Bar>
  );
  // Without a key it would reuse the previous button, which ignores presses for a moment after the last one.
  if (canSave) return bar(<Wide key="save" text={t('consents_save')} loading={isSaving} onPress={onSave} />);
  return bar(
    <>
      {isInEditMode ? (
        <Wide
          type="secondary"
          text={t('consents_decline_all')}
          accessibilityHint={t('acc_consent_close_hint')}
          disabled={isSaving}
          onPress={onRefuseAll}
        />
      ) : (
        <Wide
          type="secondary"
          text={t('consents_configure')}
          accessibilityHint={t('acc_consent_modify_btn_hint')}
          disabled={isSaving}
          onPress={onEdit}
        />
      )}
      <Wide
        text={t('consents_accept_all')}
        accessibilityHint={t('acc_consent_accept_btn_hint')}
        loading={isSaving}
        onPress={onAcceptAll}
      />
    </>,
  );
};
