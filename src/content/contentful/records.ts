import type { InLanguages } from '@/config/remoteConfig';

interface Texts {
  title: InLanguages;
  /** Markdown. */
  description: InLanguages;
}

export interface ContentfulEmergencyMessage extends Texts {
  type: 'ContentfulEmergencyMessage';
  uuid: string;
  /** The build flavour that fetched it. */
  environment: string;
  /** Dutch names of the tabs that show it; all of them when there are none. */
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
  /** The changelog's own. */
  version: number;
  button: InLanguages;
  /** Without a scheme, as the service writes it. */
  imageUrl?: string;
  buttonDeeplink?: string;
}

/** A field of an entry, by the service's names of the languages. What is one value for all stands under Dutch. */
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

/** Dutch, which every text has, stands in for a language that is missing; an empty text is meant so. */
export const convertLocalizedValue = (value: Localized): InLanguages => ({
  nl: value['nl-BE'],
  en: value['en-US'] ?? value['nl-BE'],
  fr: value['fr-BE'] ?? value['nl-BE'],
});

export const textsOf = ({ title, description }: TextFields): Texts => ({
  title: convertLocalizedValue(title),
  description: convertLocalizedValue(description),
});
