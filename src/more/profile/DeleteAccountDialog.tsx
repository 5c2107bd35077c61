import { useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { HighlightText } from '@/shared/HighlightText';
import { getFontFamily, Text } from '@/shared/Text';
import { TextInput } from '@/shared/TextInput';
import { t } from '@/utils/translate';
import { DotRow } from './DotRow';
import { isWrongWord } from './keyword';

interface Props {
  visible: boolean;
  onDialogClose: () => void;
  onDeleteAccount: () => void;
}

const Body = styled.View`
  gap: 16px;
  padding: 8px 16px 16px;
`;

const Warning = styled.View`
  flex-direction: row;
  padding-left: 12px;
  border-left-width: 4px;
  border-left-color: ${({ theme }) => theme.bullet.background};
`;

const losses = [
  'delete_account_explanation_bullet_1',
  'delete_account_explanation_bullet_2',
  'delete_account_explanation_bullet_3',
] as const;

/** To confirm the deletion, the traveller has to type a certain word. */
export const DeleteAccountDialog = ({ visible, onDialogClose, onDeleteAccount }: Props) => {
  const theme = useTheme();
  const [typed, setTyped] = useState('');
  const [wasVisible, setWasVisible] = useState(visible);
  if (wasVisible !== visible) {
    setWasVisible(visible);
    setTyped('');
  }
  const keyword = t('delete_account_delete_keyword').toUpperCase();
  const isWrong = isWrongWord(typed, keyword);
  const boldStyle = { fontFamily: getFontFamily(theme, { bold: true }) };

  return (
    <Dialog visible={visible} onDialogClose={onDialogClose}>
      <Dialog.Header style={{ padding: 16 }}>
        <Text large bold accessibilityRole="header">
          {t('delete_account_dialog_title')}
        </Text>
      </Dialog.Header>
      <Dialog.Content>
        <Body>
          <Text>{t('delete_account_explanation')}</Text>
          {losses.map(key => (
            <DotRow key={key}>{t(key)}</DotRow>
          ))}
          <Text bold>{`${t('delete_account_type_delete')} "${keyword}"`}</Text>
          <TextInput
            useDefaultStyle
            accessibilityLabel={`${t('delete_account_type_delete')} "${keyword}"`}
            placeholder={t('delete_account_input_placeholder')}
            autoCapitalize="characters"
            autoCorrect={false}
            error={isWrong}
            value={typed}
            onChangeText={setTyped}
            containerStyle={{ backgroundColor: theme.input.cardBackground }}
          />
          {isWrong && (
            <Text small color="font.redColor" accessibilityLiveRegion="polite">
              {t('delete_account_error')}
            </Text>
          )}
          <Warning>
            <HighlightText
              text={t('delete_account_final_warning')}
              highlight={t('delete_account_final_warning_highlight')}
              highlightColor={theme.deleteAccountAction.color}
              showHighlightedAsBold
              boldStyle={boldStyle}
            />
          </Warning>
          <Button
            type="destructive"
            text={t('delete_account_button')}
            disabled={typed !== keyword}
            onPress={onDeleteAccount}
          />
        </Body>
      </Dialog.Content>
    </Dialog>
  );
};
