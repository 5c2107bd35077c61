import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Dialog } from '@/shared/Dialog';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fixedLetters } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { allPTOs, getNameForPTO, type PTO } from '../sdk/operators';
import { OperatorLogo } from '../cards/OperatorLogo';

const Tile = styled(SafeTouchable)<{ $isSelected: boolean }>`
  flex: 1;
  max-width: 80px;
  aspect-ratio: 1;
  align-items: center;
  justify-content: center;
  gap: 4px;
  border-width: 2px;
  border-radius: 8px;
  border-color: ${({ theme, $isSelected }) =>
    theme.tolvia.selectPto[$isSelected ? 'selectedBorder' : 'border']};
`;

const Note = styled.View`
  padding-left: 12px;
  border-left-width: 4px;
  border-color: ${({ theme }) => theme.tolvia.selectPto.selectedBorder};
`;

interface OptionProps {
  pto: PTO;
  selected: boolean;
  onSelect: () => void;
}

export const SelectPTODialogOption = ({ pto, selected, onSelect }: OptionProps) => (
  <Tile
    $isSelected={selected}
    accessibilityRole="radio"
    accessibilityLabel={getNameForPTO(pto)}
    accessibilityState={{ checked: selected }}
    onPress={onSelect}
  >
    <OperatorLogo pto={pto} />
    <Text small bold={selected} maxFontSizeMultiplier={1.3} style={fixedLetters}>
      {getNameForPTO(pto)}
    </Text>
  </Tile>
);

interface Props {
  visible: boolean;
  onSelect: (pto: PTO) => void;
  onClose: () => void;
  /** The ticket is already active with another operator. */
  isTransfer?: boolean;
}

/** Asks with which operator the traveller starts or continues the journey. */
export const SelectPTODialog = ({ visible, onSelect, onClose, isTransfer = false }: Props) => {
  const [selected, setSelected] = useState<PTO>();
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setSelected(undefined);
  }
  // Keeps the text while the dialog closes.
  const [isForTransfer, setForTransfer] = useState(isTransfer);
  if (visible && isTransfer !== isForTransfer) setForTransfer(isTransfer);
  return (
    <Dialog visible={visible} onDialogClose={onClose}>
      <Dialog.Header>
        <View style={{ padding: 16, paddingBottom: 0 }}>
          <AccessibilityFocuser>
            <Text large bold accessibilityRole="header">
              {t(isForTransfer ? 'tolvia_pto_dialog_title_transfer' : 'tolvia_pto_dialog_title')}
            </Text>
          </AccessibilityFocuser>
        </View>
      </Dialog.Header>
      <Dialog.Content>
        <View style={{ padding: 16, gap: 16 }}>
          <Text light>
            {t(
              isForTransfer
                ? 'tolvia_pto_dialog_description_transfer'
                : 'tolvia_pto_dialog_description_activation',
            )}
          </Text>
          <View role="radiogroup" style={{ flexDirection: 'row', justifyContent: 'center', gap: 8 }}>
            {allPTOs.map(pto => (
              <SelectPTODialogOption
                key={pto}
                pto={pto}
                selected={pto === selected}
                onSelect={() => setSelected(pto)}
              />
            ))}
          </View>
          <Note>
            <Text small light>
              {t(
                isForTransfer
                  ? 'tolvia_pto_dialog_footer_description_transfer'
                  : 'tolvia_pto_dialog_footer_description',
              )}
            </Text>
          </Note>
          <Button
            text={t(isForTransfer ? 'tolvia_pto_dialog_confirm_transfer' : 'tolvia_pto_dialog_confirm')}
            disabled={!selected}
            onPress={() => selected && onSelect(selected)}
          />
        </View>
      </Dialog.Content>
    </Dialog>
  );
};
