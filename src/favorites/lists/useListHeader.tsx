import { NavigationContext } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useContext, useLayoutEffect } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { backButton } from '@/shared/BackButton';
import type { Icon } from '@/shared/icons';
import { Add, Switch } from '@/shared/moreIcons';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { t, type TextKey } from '@/utils/translate';

const HeaderRow = styled.View`
  flex-direction: row;
  gap: 22px;
`;

const HeaderButton = ({ icon: Picture, ...props }: { icon: Icon } & SafeTouchableProps) => {
  const theme = useTheme();
  return (
    <SafeTouchable
      accessibilityRole="button"
      hitSlop={11}
      style={{ width: 22, height: 22, alignItems: 'center', justifyContent: 'center' }}
      {...props}
    >
      <Picture large tintColor={theme.font.defaultColor} />
    </SafeTouchable>
  );
};

interface Options {
  isArranging: boolean;
  /** Whether items can be added and sorted. */
  hasButtons: boolean;
  texts: Record<'add' | 'addHint' | 'reorderHint', TextKey>;
  onArrange: () => void;
  onAdd: () => void;
}

/** The screen's header. While the list is being sorted, it has no buttons and no way back. */
export const useListHeader = ({ isArranging, hasButtons, texts, onArrange, onAdd }: Options) => {
  const navigation = useContext(NavigationContext);
  const arrange = useLatestCallback(onArrange);
  const add = useLatestCallback(onAdd);

  useLayoutEffect(() => {
    const options: StackNavigationOptions = {
      gestureEnabled: isArranging ? false : undefined,
      headerLeft: isArranging ? () => null : backButton,
      headerRight: hasButtons
        ? () => (
            <HeaderRow>
              <HeaderButton
                icon={Switch}
                accessibilityLabel={t('reorder_button')}
                accessibilityHint={t(texts.reorderHint)}
                onPress={arrange}
              />
              <HeaderButton
                icon={Add}
                accessibilityLabel={t(texts.add)}
                accessibilityHint={t(texts.addHint)}
                onPress={add}
              />
            </HeaderRow>
          )
        : undefined,
    };
    navigation?.setOptions(options);
  }, [navigation, isArranging, hasButtons, texts, arrange, add]);
};
