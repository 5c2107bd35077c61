import { BUILD } from '@/config/buildConfig';
import { createLogger } from '@/utils/logger';
import {
  convertLocalizedValue,
  textsOf,
  type ContentfulEmergencyMessage,
  type DigitalTravelTips,
  type Entries,
  type Entry,
  type FAQMessage,
  type Localized,
  type TextFields,
  type WhatsNewChangelog,
} from './contentful/records';
import { ask } from './contentful/request';

export { getAsset } from './contentful/asset';
export { withScheme } from './contentful/request';
export type { ContentfulEmergencyMessage, DigitalTravelTips, FAQMessage, WhatsNewChangelog };

const logger = createLogger('contentfulApi');
const allLanguages = { locale: '*' };

const askEntries = <Fields>(type: string, query: Record<string, string>) =>
  ask<Entries<Fields>>('entries', { content_type: type, ...allLanguages, ...query });

/** Invalid entries are skipped. */
const readEach = <Fields, Message>(
  answer: Entries<Fields> | undefined,
  read: (entry: Entry<Fields>) => Message,
): Message[] =>
  (answer?.items ?? []).flatMap(entry => {
    try {
      return [read(entry)];
    } catch (error) {
      logger.warn('An entry is malformed', entry?.sys?.id, error);
      return [];
    }
  });

const toFAQMessage = ({ sys, fields }: Entry<TextFields>): FAQMessage => ({
  type: 'FAQMessage',
  ...textsOf(fields),
  uuid: sys.id,
});

interface EmergencyFields extends TextFields {
  tabs?: Localized<string[]>;
}

export const getEmergencyMessages = async (): Promise<ContentfulEmergencyMessage[]> => {
  const answer = await askEntries<EmergencyFields>('emergencyMessageMobileApp', {
    'fields.environments': BUILD,
  });
  return readEach(answer, ({ sys, fields }) => ({
    type: 'ContentfulEmergencyMessage',
    ...textsOf(fields),
    uuid: sys.id,
    environment: BUILD,
    ...(fields.tabs && { tabs: fields.tabs['nl-BE'] }),
    createdAtEpoch: Date.parse(sys.createdAt),
  }));
};

export const getFAQMessages = async () => {
  const answer = await askEntries<TextFields>('mobileAppFaq', {
    'fields.environments': BUILD,
    order: 'fields.order',
  });
  // The service returns the questions in reverse order.
  return readEach(answer, toFAQMessage).toReversed();
};

export const getFAQMessage = async (id: string) => {
  const entry = await ask<Entry<TextFields>>(`entries/${encodeURIComponent(id)}`, allLanguages);
  if (!entry) throw new Error('FAQ message not found');
  return toFAQMessage(entry);
};

interface ChangelogFields extends TextFields {
  button: Localized;
  appVersion: Localized;
  version: Localized<number>;
  buttonDeeplink?: Localized;
  image?: Localized<{ sys: { id: string } }>;
}

/** The news about a version of the app; rejects if there is none. */
export const getWhatsNewChangelog = async (appVersion: string): Promise<WhatsNewChangelog> => {
  const answer = await askEntries<ChangelogFields>('whatsNewMobileApp', {
    'fields.appVersion': appVersion,
    include: '3',
    // Other entries are the same for all environments.
    'fields.environment': BUILD,
  });
  const fields = answer?.items?.[0]?.fields;
  if (!fields) throw new Error(`No changelog found for version ${appVersion} in contentful.`);
  const imageId = fields.image?.['nl-BE']?.sys.id;
  const image = answer.includes?.Asset?.find(({ sys }) => sys.id === imageId);
  return {
    ...textsOf(fields),
    button: convertLocalizedValue(fields.button),
    appVersion: fields.appVersion['nl-BE'],
    version: fields.version['nl-BE'],
    imageUrl: image?.fields.file['nl-BE'].url,
    buttonDeeplink: fields.buttonDeeplink?.['nl-BE'],
  };
};

export const getDigitalTravelTips = async (): Promise<DigitalTravelTips> => {
  const answer = await askEntries<TextFields & { button: Localized }>('digitaalOpstappenTipsMobileApp', {
    include: '3',
  });
  const fields = answer?.items?.[0]?.fields;
  if (!fields) throw new Error('No digital travel tips found in contentful.');
  return { ...textsOf(fields), button: convertLocalizedValue(fields.button) };
};
