import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { t } from '@/utils/translate';
import { ListGroup } from './ListGroup';
import { ListItem } from './ListItem';

interface Props<Value> {
  options: readonly { value: Value; text: string }[];
  selected: Value;
  onSelect: (value: Value) => void;
  hint?: string;
  /** Moves the screen reader's focus to the selected option. */
  focusesSelected?: boolean;
}

/** Selects one option. Stored at once; the screen stays open. */
export const OptionList = <Value,>({
  options,
  selected,
  onSelect,
  hint,
  focusesSelected = false,
}: Props<Value>) => (
  <ListGroup>
    {options.map(({ value, text }, index) => {
      const isSelected = value === selected;
      const row = (
        <ListItem
          key={String(value)}
          text={text}
          boldText={isSelected}
          showBottomSeparator={index < options.length - 1}
          accessibilityLabel={`${text}. ${isSelected ? t('this_option_is_selected') : ''}`}
          accessibilityHint={hint}
          onPress={() => onSelect(value)}
        />
      );
      return focusesSelected && isSelected ? (
        <AccessibilityFocuser key={String(value)}>{row}</AccessibilityFocuser>
      ) : (
        row
      );
    })}
  </ListGroup>
);
