import { useEffect, useEffectEvent } from 'react';
import { ActionSheetIOS } from 'react-native';
import { useTheme } from 'styled-components/native';
import { notePress, readPress } from '@/utils/doubleTap';
import { t } from '@/utils/translate';
import type { ActionSheetProps } from './dialog/actionSheetProps';

/** Uses the system's action sheet. */
export const ActionSheet = ({
  show,
  options = [],
  onSelect,
  onCancel,
  destructiveIndex,
}: ActionSheetProps) => {
  const theme = useTheme();

  const open = useEffectEvent(() =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        options: [t('cancel'), ...options],
        cancelButtonIndex: 0,
        destructiveButtonIndex: destructiveIndex === undefined ? undefined : destructiveIndex + 1,
        userInterfaceStyle: theme.name === 'dark' ? 'dark' : 'light',
      },
      answer => {
        notePress(readPress());
        const option = options[answer - 1];
        if (option === undefined) onCancel?.();
        else onSelect?.(option);
      },
    ),
  );
  useEffect(() => {
    if (show) open();
  }, [show]);

  return null;
};
