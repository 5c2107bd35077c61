import { FakeTextInput } from '@/shared/TextInput';
import type { RouteplannerLocationItemData } from '@/route/types';
import { t } from '@/utils/translate';

interface Props {
  place?: RouteplannerLocationItemData;
  placeholder: string;
  isEditable: boolean;
  onPress: () => void;
  onClear: () => void;
}

/** Shows the chosen place; a press opens the search. */
export const PlaceField = ({ place, placeholder, isEditable, onPress, onClear }: Props) => {
  const text = place?.isCurrentLocation ? t('current_location') : place?.title;
  return (
    <FakeTextInput
      useDefaultStyle
      showClearButton
      value={text}
      placeholder={placeholder}
      editable={isEditable}
      accessibilityRole="button"
      accessibilityLabel={text ?? placeholder}
      accessibilityHint={t('acc_favorite_location_form_address_input_hint')}
      onPress={onPress}
      onChangeText={onClear}
    />
  );
};
