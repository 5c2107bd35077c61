import { useTheme } from 'styled-components/native';
import { i18n } from '@/utils/translate';
import type { MapLanguage } from './names';
import { paletteOf } from './palette';

/** Colours of the theme, and the language of the names on the map. */
export const useMapLook = () => {
  const { name } = useTheme();
  const language: MapLanguage = i18n.locale === 'fr' ? 'fr' : 'nl';
  return { palette: paletteOf(name), language };
};
