import styled, { useTheme } from 'styled-components/native';
import type { Icon } from '@/shared/icons';
import { Add, Settings, TrashRed } from '@/shared/moreIcons';
import { DragSurface, MoveControls } from '@/shared/MoveControls';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';
import type { WidgetType } from '@/widgets/widgetTypes';
import { getCopyForWidgetType } from '../widgets/widgetConfigHelpers';

interface Props {
  type: WidgetType;
  onIncrement?: () => void;
  onDecrement?: () => void;
  onEditWidget?: () => void;
  onRemoveWidget?: () => void;
  onAddWidget?: () => void;
}

const Row = styled.View`
  flex-direction: row;
  width: 100%;
  padding-bottom: 8px;
`;

const Card = styled.View`
  flex: 1;
  flex-flow: row wrap;
  align-content: center;
  align-items: center;
  padding: 12px 4px 12px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** With a minimum width: with large fonts the buttons wrap below the texts. */
const Words = styled.View`
  flex: 1 1 108px;
  gap: 4px;
`;

const Deeds = styled.View`
  flex-direction: row;
  margin-left: auto;
`;

const Action = styled(SafeTouchable)`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

/** A type of widget, with the buttons to add, remove or change it. */
export const WidgetCard = ({
  type,
  onIncrement,
  onDecrement,
  onEditWidget,
  onRemoveWidget,
  onAddWidget,
}: Props) => {
  const { font } = useTheme();
  const { label, description } = getCopyForWidgetType(type);
  const words = (name: TextKey, hint: TextKey) => ({
    accessibilityLabel: t(name, { widget: label }),
    accessibilityHint: t(hint),
  });
  const button = (Picture: Icon, name: TextKey, hint: TextKey, onPress?: () => void, tint?: string) =>
    onPress && (
      <Action accessibilityRole="button" {...words(name, hint)} isMoving onPress={onPress}>
        <Picture large tintColor={tint} />
      </Action>
    );

  return (
    <Row>
      {onIncrement && onDecrement && (
        <MoveControls
          up={words('acc_move_widget_up_label', 'acc_move_widget_up_hint')}
          down={words('acc_move_widget_down_label', 'acc_move_widget_down_hint')}
          onIncrement={onIncrement}
          onDecrement={onDecrement}
          pause={0}
        />
      )}
      <Card>
        <Words>
          <Text bold>{label}</Text>
          <Text light small>
            {description}
          </Text>
          {onIncrement && <DragSurface />}
        </Words>
        <Deeds>
          {button(Settings, 'acc_edit_widget_label', 'acc_edit_widget_hint', onEditWidget, font.defaultColor)}
          {button(TrashRed, 'acc_remove_widget_label', 'acc_remove_widget_hint', onRemoveWidget)}
          {button(Add, 'acc_add_widget_label', 'acc_add_widget_hint', onAddWidget)}
        </Deeds>
      </Card>
    </Row>
  );
};
