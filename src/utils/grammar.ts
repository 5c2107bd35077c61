import { i18n } from './translate';

/** French uses the singular for zero: "0 correspondance". */
export const isSingular = (count: number) => count === 1 || (count === 0 && i18n.locale === 'fr');

/** French puts a no-break space before the colon. */
export const withColon = (label: string) => `${label}${i18n.locale === 'fr' ? '\u00a0' : ''}:`;
