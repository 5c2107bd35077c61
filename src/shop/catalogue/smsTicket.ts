import { Platform } from 'react-native';
import type { SMS_TICKET_TYPES } from '@/config/appConstants';
import type { RemoteConfig } from '@/config/remoteConfig';
import { t, type LanguageCode } from '@/utils/translate';

type SmsTicket = NonNullable<RemoteConfig['smsTickets']>[number];
export type SmsTicketType = (typeof SMS_TICKET_TYPES)[number];

/** The text of the message, which also identifies the entry in the configuration. */
const words: Record<SmsTicketType, string> = { SINGLE: 'RV', DAYPASS: 'RVD' };

const inLanguage = (texts: Partial<Record<LanguageCode, string>>, language: LanguageCode) =>
  texts[language] ?? Object.values(texts)[0] ?? '';

/** Parses for example "€2,65". */
const readPrice = (text: string) => Number.parseFloat(text.replace('€', '').replace(',', '.'));

/** Undefined if the configuration doesn't contain this ticket. */
export const smsTicketOf = (entries: readonly SmsTicket[], type: SmsTicketType, language: LanguageCode) => {
  const entry = entries.find(({ smsContent }) => smsContent === words[type]);
  return (
    entry && {
      name: inLanguage(entry.name, language),
      description: inLanguage(entry.description, language),
      shortDescription: t(type === 'SINGLE' ? 'smsticket_summary' : 'smsdaypass_summary'),
      price: readPrice(entry.price),
      smsContent: entry.smsContent,
      recipient: entry.recipient,
    }
  );
};

export const getSMSDivider = () => (Platform.OS === 'ios' ? '&' : '?');

/** A link that opens a prepared message. */
export const messageLink = ({ recipient, smsContent }: Pick<SmsTicket, 'recipient' | 'smsContent'>) =>
  `sms:${recipient}${getSMSDivider()}body=${smsContent}`;
