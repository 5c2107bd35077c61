import type { ReactNode } from 'react';
import type { AccessibilityProps, StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { ArrowRight } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { SmallCheck } from '@/shared/moreIcons';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { TrackedTouchable } from './TrackedTouchable';

interface Props extends AccessibilityProps {
  text: string;
  id?: string;
  onPress?: () => void;
  /** The right side of the row: a value or a switch. */
  renderCustom?: () => ReactNode;
  showChevron?: boolean;
  /** For the selected option. */
  boldText?: boolean;
  noLeft?: boolean;
  showBottomSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

const Row = styled(TrackedTouchable)<{ $noLeft: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 52px;
  padding: 10px 16px 10px ${({ $noLeft }) => ($noLeft ? 0 : 16)}px;
  background-color: ${({ theme }) => theme.list.item.background};
  outline-offset: -4px;
`;

const Content = styled.View`
  flex: 1;
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  column-gap: 12px;
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.list.item.border};
`;

const nothing = () => null;

/** A row in a list of settings. */
export const ListItem = memoised(
  ({
    text,
    id,
    onPress,
    renderCustom = nothing,
    showChevron = false,
    boldText = false,
    noLeft = false,
    showBottomSeparator = true,
    style,
    accessibilityRole = 'button',
    accessibilityLabel,
    ...accessibility
  }: Props) => (
    <>
      <Row
        {...accessibility}
        id={id}
        accessible
        accessibilityRole={accessibilityRole}
        accessibilityLabel={accessibilityLabel}
        // Rows that are hidden from screen readers are also removed from the tab order.
        tabIndex={accessibility.accessibilityElementsHidden ? -1 : undefined}
        activeOpacity={onPress ? undefined : 1}
        onPress={onPress}
        $noLeft={noLeft}
        style={style}
      >
        <Content>
          <Text style={fillsRow} color="list.item.text">
            {text}
          </Text>
          {renderCustom()}
        </Content>
        {showChevron && <ArrowRight large />}
        {boldText && <SmallCheck large />}
      </Row>
      {showBottomSeparator && <Separator />}
    </>
  ),
);
ListItem.displayName = 'ListItem';
