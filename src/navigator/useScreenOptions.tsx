import type { StackNavigationOptions } from '@react-navigation/stack';
import { useTheme } from 'styled-components/native';
import { backButton } from '@/shared/BackButton';
import { faceOnly, getFontFamily } from '@/shared/Text';
import { isIOS } from '@/store/deviceInfo';

/** The style of all headers. */
export const useScreenOptions = (): StackNavigationOptions => {
  const theme = useTheme();
  return {
    headerBackButtonDisplayMode: 'minimal',
    headerStyle: {
      backgroundColor: theme.header.background,
      borderBottomColor: theme.tabBar.tab.default.border,
    },
    headerTitleStyle: {
      fontFamily: getFontFamily(theme, { medium: true }),
      fontWeight: undefined,
      ...faceOnly,
      fontSize: 18,
      color: theme.header.text,
      marginHorizontal: isIOS() ? 24 : 0,
    },
    headerTitleAllowFontScaling: false,
    headerLeft: backButton,
    headerLeftContainerStyle: { paddingLeft: isIOS() ? 16 : 8 },
    headerRightContainerStyle: { paddingRight: 16 },
    headerTintColor: theme.header.icon,
    headerShadowVisible: true,
  };
};
