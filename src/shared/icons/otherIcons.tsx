import type { ComponentType } from 'react';
import { i18n, type LanguageCode } from '@/utils/translate';
import { createIcon, type Drawing, type Icon, type IconProps } from './createIcon';

/** For icons that contain words. */
export const createLanguageDependentIcon = (drawings: Record<LanguageCode, Drawing>): Icon => {
  const icons = { nl: createIcon(drawings.nl), fr: createIcon(drawings.fr), en: createIcon(drawings.en) };
  return function LanguageDependentIcon(props: IconProps) {
    const LanguageIcon = icons[i18n.locale];
    return <LanguageIcon {...props} />;
  };
};

export const createIconFromLibrary =
  <Props extends { name: string }>(Library: ComponentType<Props>, name: string) =>
  (props: Omit<Props, 'name'> & { name?: string }) => <Library {...({ name, ...props } as Props)} />;
