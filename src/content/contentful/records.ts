import type { InLanguages } from '@/config/remoteConfig';

interface Texts {
  title: InLanguages;
  /** Markdown. */
  description: InLanguages;
}

export interface ContentfulEmergencyMessage extends Texts {
  type: 'ContentfulEmergencyMessage';
  uuid: string;
  /** The build flavour by which it was fetched. */
  environment: string;
  /** The Dutch names of the tabs that show it; by default all. */
  tabs?: string[];
  createdAtEpoch: number;
}

export interface FAQMessage extends Texts {
  type: 'FAQMessage';
  uuid: string;
}

export interface DigitalTravelTips extends Texts {
  button: InLanguages;
}

export interface WhatsNewChangelog extends Texts {
  appVersion: string;
  /** The version of the changelog's text. */
  version: number;
  button: InLanguages;
  /** Without a scheme, as returned by the service. */
  imageUrl?: string;
  buttonDeeplink?: string;
}

/** A field by the service's language codes. Fields that aren't translated only have the Dutch one. */
export interface Localized<Value = string> {
  'nl-BE': Value;
  'en-US'?: Value | null;
  'fr-BE'?: Value | null;
}

export interface Entry<Fields> {
  sys: { id: string; createdAt: string };
  fields: Fields;
}

export interface Entries<Fields> {
  items?: Entry<Fields>[];
  includes?: { Asset?: { sys: { id: string }; fields: { file: Localized<{ url: string }> } }[] };
}

export interface TextFields {
  title: Localized;
  description: Localized;
}

/** Missing languages are replaced by Dutch, which always exists; an empty text is intended. */
export const convertLocalizedValue = (value: Localized): InLanguages => ({
  nl: value['nl-BE'],
  en: value['en-US'] ?? value['nl-BE'],
  fr: value['fr-BE'] ?? value['nl-BE'],
});

export const textsOf = ({ title, description }: TextFields): Texts => ({
  title: convertLocalizedValue(title),
  description: convertLocalizedValue(description),
});
