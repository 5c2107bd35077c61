import { useEffect } from 'react';
import { StatusBar, useColorScheme } from 'react-native';
import { styleAlerts } from '@/device/alert';
import { setScheme } from '@/device/colourScheme';
import { getFontFamily } from '@/shared/Text';
import { getNewTheme } from '@/shared/theme';
import { isIOS } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';

/** The chosen theme, by default the system's. Also applied to system parts such as the keyboard. */
export const useAppTheme = () => {
  const setting = useAppSelector(preferencesSelectors.getCurrentThemeSetting);
  const system = useColorScheme();
  const theme = getNewTheme((setting === 'auto' ? system : setting) === 'dark' ? 'dark' : 'light');

  useEffect(() => {
    StatusBar.setBarStyle(isIOS() && theme.name !== 'dark' ? 'dark-content' : 'light-content');
    styleAlerts({
      background: theme.card.background,
      text: theme.font.defaultColor,
      accent: theme.button.tertiary.text,
      fontFamily: getFontFamily(theme, {}),
      boldFontFamily: getFontFamily(theme, { bold: true }),
    });
  }, [theme]);

  useEffect(() => setScheme(setting), [setting]);

  return theme;
};
