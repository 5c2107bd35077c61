import styled from 'styled-components/native';
import type { Line } from '@/backend/graphqlOperations';
import { Dialog } from '@/shared/Dialog';
import { DIALOG_CLOSE_MS } from '@/shared/dialogClosed';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { LineBox } from '../LineBox';

interface Props {
  lines: Line[];
  visible: boolean;
  onClose: () => void;
  onChoose?: (line: Line) => void;
}

const Zones = styled.View`
  gap: 16px;
  padding: 16px;
`;

const Zone = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 12px;
  border-width: 1px;
  border-color: ${({ theme }) => theme.lineBox.border};
  border-radius: 8px;
`;

/** Lets the traveller choose between the flexible transport's zones that contain a stop. */
export const FlexZones = ({ lines, visible, onClose, onChoose }: Props) => {
  const choose = (line: Line) => {
    onClose();
    setTimeout(() => onChoose?.(line), DIALOG_CLOSE_MS);
  };
  return (
    <Dialog visible={visible} onDialogClose={onClose}>
      <Dialog.Header style={{ padding: 16, paddingBottom: 0 }}>
        <Text large bold accessibilityRole="header">
          {t('multiple_flex_zones_card_title')}
        </Text>
      </Dialog.Header>
      <Dialog.Content>
        <Zones>
          {lines.map(line => (
            <Zone key={line.id} accessibilityRole="button" onPress={() => choose(line)}>
              <LineBox line={line} showState={false} />
              <Text bold style={{ flex: 1 }}>
                {line.description}
              </Text>
              <ArrowRight large />
            </Zone>
          ))}
        </Zones>
      </Dialog.Content>
    </Dialog>
  );
};
