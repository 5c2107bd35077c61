import type { InLanguages } from '../../pages/page';

/** Now and then the editors forget a language; Dutch is always there. */
export type Translated = Pick<InLanguages, 'nl'> & Partial<InLanguages>;

export interface Entry {
  id: string;
  type: 'emergencyMessageMobileApp' | 'mobileAppFaq' | 'whatsNewMobileApp' | 'digitaalOpstappenTipsMobileApp';
  /** Milliseconds since 1970. */
  createdAt: number;
  /** Texts of readers come in three languages; what is one value for all stands under Dutch alone. */
  translated: Record<string, Translated>;
  plain?: Record<string, unknown>;
  /** The id of the picture that the entry shows. */
  image?: string;
}
