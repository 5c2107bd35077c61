import { useId, useState } from 'react';
import { ScrollView, useWindowDimensions, type ScaledSize } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import type { ActionSheetProps } from './dialog/actionSheetProps';
import { menuPlace, type Place } from './dialog/menuPlace';
import { openerPlace } from './dialog/openerPlace';
import { Overlay } from './Overlay';
import { useCorrectedSafeAreaInsets } from './dialogLayout';
import { SafeTouchable } from './SafeTouchable';
import { Text } from './Text';
import { useIsWide } from './useIsWide';

const List = styled.View<{ $isWide: boolean }>`
  width: 100%;
  max-width: ${({ $isWide }) => ($isWide ? 400 : 560)}px;
  max-height: 100%;
  margin: auto auto ${({ $isWide }) => ($isWide ? 'auto' : 0)};
  border-radius: ${({ $isWide }) => ($isWide ? '12px' : '12px 12px 0 0')};
  overflow: hidden;
  background-color: ${({ theme }) => theme.modal.background};
`;

const OPTION_HEIGHT = 57;

const Option = styled(SafeTouchable)<{ $isFirst: boolean }>`
  min-height: 56px;
  padding: 16px;
  justify-content: center;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-color: ${({ theme }) => theme.separator};
  outline-offset: -4px;
`;

/**
 * A list of actions at the bottom of the screen, or in a wide window at the button that was pressed. Opens whenever
 * `show` becomes true.
 */
export const ActionSheet = ({
  show,
  options = [],
  onSelect = () => undefined,
  onCancel = () => undefined,
  destructiveIndex,
}: ActionSheetProps) => {
  const theme = useTheme();
  const isWide = useIsWide();
  const screen = useWindowDimensions();
  const insets = useCorrectedSafeAreaInsets();
  const listId = useId();
  const [isOpen, setOpen] = useState(false);
  const [wasShown, setWasShown] = useState(false);
  const [opening, setOpening] = useState<{ at?: Place; screen: ScaledSize }>();
  if (show !== wasShown) {
    if (show) setOpening({ at: openerPlace(), screen });
    setWasShown(show);
    setOpen(show);
  }

  const answer = (option?: string) => {
    setOpen(false);
    if (option === undefined) onCancel();
    else onSelect(option);
  };

  // Resizing the window moves the button.
  const opener = opening?.screen === screen ? opening.at : undefined;
  const atButton = isWide &&
    opener && {
      position: 'absolute' as const,
      left: 'auto' as const,
      width: 'auto' as const,
      minWidth: 240,
      margin: 0,
      ...menuPlace(opener, (options.length + 1) * OPTION_HEIGHT, screen),
    };
  return (
    <Overlay
      isOpen={isOpen}
      dimming={theme.name === 'dark' ? 0.7 : 0.2}
      labelledBy={listId}
      onClose={() => answer()}
    >
      <List
        id={listId}
        $isWide={isWide}
        style={[{ left: insets.left / 2, paddingBottom: insets.bottom }, atButton]}
      >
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
