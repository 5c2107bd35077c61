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

/** Beside each other, or one above the other where the words are too long for that. */
const Buttons = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 12px;
  width: 100%;
  max-width: ${columnWidth()}px;
`;

const Wide = styled(Button)`
  flex-grow: 1;
`;

interface Props {
  /** Whether there is something to save: then that is all that the bar offers. */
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
  // Without a key it would be the button that stood here before, which takes no second press for a moment.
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
