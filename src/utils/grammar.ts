import { i18n } from './translate';

/** French counts nothing as one: "0 correspondance". */
export const isSingular = (count: number) => count === 1 || (count === 0 && i18n.locale === 'fr');

/** A label before its value. French keeps the colon apart. */
export const withColon = (label: string) => `${label}${i18n.locale === 'fr' ? '\u00a0' : ''}:`;
