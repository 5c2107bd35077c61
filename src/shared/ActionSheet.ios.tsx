import { useEffect, useEffectEvent } from 'react';
import { ActionSheetIOS } from 'react-native';
import { useTheme } from 'styled-components/native';
import { isUnreadAnswer } from '@/utils/doubleTap';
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

  const open = useEffectEvent(() => {
    const showSheet = () =>
      ActionSheetIOS.showActionSheetWithOptions(
        {
          options: [t('cancel'), ...options],
          cancelButtonIndex: 0,
          destructiveButtonIndex: destructiveIndex === undefined ? undefined : destructiveIndex + 1,
          userInterfaceStyle: theme.name === 'dark' ? 'dark' : 'light',
        },
        answer => {
          if (isUnreadAnswer(showSheet)) {
            // The system has closed it already.
            showSheet();
            return;
          }
          const option = options[answer - 1];
          if (option === undefined) onCancel?.();
          else onSelect?.(option);
        },
      );
    showSheet();
  });
  useEffect(() => {
    if (show) open();
  }, [show]);

  return null;
};
