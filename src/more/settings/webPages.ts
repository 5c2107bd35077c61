import { WEBSITE_ADDRESS } from '@/config/buildConfig';
import type { LanguageCode } from '@/utils/translate';

/** On the website, the terms have other language codes than the rest. */
const endings: Partial<Record<LanguageCode, string>> = { en: '-eng', fr: '-fr' };

export const getTermsAndConditionsUrl = (language: LanguageCode) =>
  `${WEBSITE_ADDRESS}/reisvoorwaarden${endings[language] ?? ''}`;

export const getPrivacyUrl = (language: LanguageCode) =>
  `${WEBSITE_ADDRESS}/${language}/voettekst/privacy.html`;
