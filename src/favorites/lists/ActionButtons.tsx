import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useTheme } from 'styled-components/native';
import { movingFor } from '@/shared/animate';
import { Button } from '@/shared/Button';
import { memoised } from '@/shared/memoised';
import { Add, Pencil, Switch } from '@/shared/moreIcons';
import { sideBySide } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

interface Props {
  editMode?: 'EDIT' | 'REORDER';
  onPressAddFavorite: () => void;
  onPressEdit: () => void;
  visible: boolean;
  addAccessibilityHint: string;
  editAccessibilityHint: string;
}

const button = { ...sideBySide, paddingHorizontal: 8 };

/** The buttons below a list: add and sort. */
export const ActionButtons = memoised(
  ({
    editMode = 'EDIT',
    onPressAddFavorite,
    onPressEdit,
    visible,
    addAccessibilityHint,
    editAccessibilityHint,
  }: Props) => {
    const tintColor = useTheme().font.defaultColor;
    const [opacity] = useState(() => new Animated.Value(1));
    useEffect(() => {
      if (!visible) {
        opacity.setValue(0);
        return;
      }
      Animated.timing(opacity, {
        toValue: 1,
        duration: movingFor(350),
        easing: Easing.out(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    }, [visible, opacity]);

    const isEdit = editMode === 'EDIT';
    const SecondIcon = isEdit ? Pencil : Switch;
    return (
      <Animated.View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16, opacity }}>
        <Button
          type="secondary"
          icon={<Add large tintColor={tintColor} />}
          text={t('add_favorite_button')}
          accessibilityHint={addAccessibilityHint}
          onPress={onPressAddFavorite}
          style={button}
        />
        <Button
          type="secondary"
          icon={<SecondIcon large tintColor={tintColor} />}
          text={t(isEdit ? 'edit_favorite_button' : 'reorder_button')}
          accessibilityHint={editAccessibilityHint}
          onPress={onPressEdit}
          style={button}
        />
      </Animated.View>
    );
  },
);
ActionButtons.displayName = 'ActionButtons';
