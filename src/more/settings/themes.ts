import type { ThemeSetting } from '@/store/preferences';
import type { TextKey } from '@/utils/translate';

export const themeKeys = {
  dark: 'settings_theme_dark',
  light: 'settings_theme_light',
  auto: 'settings_theme_auto',
} as const satisfies Record<ThemeSetting, TextKey>;

/** Unknown values, possibly of earlier versions, count as light. */
export const themeKeyOf = (setting: ThemeSetting): TextKey => themeKeys[setting] ?? themeKeys.light;
