import type { InLanguages } from '../../pages/page';

/** Dutch always exists; other languages may be missing. */
export type Translated = Pick<InLanguages, 'nl'> & Partial<InLanguages>;

export interface Entry {
  id: string;
  type: 'emergencyMessageMobileApp' | 'mobileAppFaq' | 'whatsNewMobileApp' | 'digitaalOpstappenTipsMobileApp';
  /** In milliseconds since 1970. */
  createdAt: number;
  /** Texts that are translated. Values that are the same in all languages are in `plain`. */
  translated: Record<string, Translated>;
  plain?: Record<string, unknown>;
  /** The id of the entry's image. */
  image?: string;
}
