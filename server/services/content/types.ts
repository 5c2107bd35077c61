import type { InLanguages } from '../../pages/page';

export interface Entry {
  id: string;
  type: 'emergencyMessageMobileApp' | 'mobileAppFaq' | 'whatsNewMobileApp' | 'digitaalOpstappenTipsMobileApp';
  /** Milliseconds since 1970. */
  createdAt: number;
  /** Texts of readers come in three languages; what is one value for all stands under Dutch alone. */
  translated: Record<string, InLanguages>;
  plain?: Record<string, unknown>;
  /** The id of the picture that the entry shows. */
  image?: string;
}
