import { useId, useState } from 'react';
import { ScrollView } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import type { ActionSheetProps } from './dialog/actionSheetProps';
import { Overlay } from './Overlay';
import { useCorrectedSafeAreaInsets } from './dialogLayout';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';

const List = styled.View`
  width: 100%;
  max-width: 560px;
  max-height: 100%;
  margin: auto auto 0;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.modal.background};
`;

const Option = styled(SafeTouchable)<{ $isFirst: boolean }>`
  min-height: 56px;
  padding: 16px;
  justify-content: center;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-color: ${({ theme }) => theme.separator};
  outline-offset: -4px;
`;

/** A short list of actions from the bottom of the screen. It opens whenever `show` becomes true. */
export const ActionSheet = ({
  show,
  options = [],
  onSelect = () => undefined,
  onCancel = () => undefined,
  destructiveIndex,
}: ActionSheetProps) => {
  const theme = useTheme();
  const { bottom } = useCorrectedSafeAreaInsets();
  const listId = useId();
  const [isOpen, setOpen] = useState(show);
  const [wasShown, setWasShown] = useState(show);
  if (show !== wasShown) {
    setWasShown(show);
    setOpen(show);
  }

  const answer = (option?: string) => {
    setOpen(false);
    if (option === undefined) onCancel();
    else onSelect(option);
  };

  return (
    <Overlay
      isOpen={isOpen}
      dimming={theme.name === 'dark' ? 0.7 : 0.2}
      labelledBy={listId}
      onClose={() => answer()}
    >
      <List id={listId} style={{ paddingBottom: bottom }}>
        <ScrollView alwaysBounceVertical={false}>
          {options.map((option, index) => (
            <Option key={option} accessibilityRole="button" onPress={() => answer(option)} $isFirst={!index}>
              <Text large color={index === destructiveIndex ? 'font.redColor' : 'font.defaultColor'}>
                {option}
              </Text>
            </Option>
          ))}
          <Option accessibilityRole="button" onPress={() => answer()} $isFirst={!options.length}>
            <Text large>{t('cancel')}</Text>
          </Option>
        </ScrollView>
      </List>
    </Overlay>
  );
};
