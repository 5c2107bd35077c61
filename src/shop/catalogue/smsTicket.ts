import { Platform } from 'react-native';
import type { SMS_TICKET_TYPES } from '@/config/appConstants';
import type { RemoteConfig } from '@/config/remoteConfig';
import { t, type LanguageCode } from '@/utils/translate';

type SmsTicket = NonNullable<RemoteConfig['smsTickets']>[number];
export type SmsTicketType = (typeof SMS_TICKET_TYPES)[number];

/** The word that buys the ticket also tells which entry is its own. */
const words: Record<SmsTicketType, string> = { SINGLE: 'RV', DAYPASS: 'RVD' };

const inLanguage = (texts: Partial<Record<LanguageCode, string>>, language: LanguageCode) =>
  texts[language] ?? Object.values(texts)[0] ?? '';

/** "€2,65" in euros. */
const readPrice = (text: string) => Number.parseFloat(text.replace('€', '').replace(',', '.'));

/** Nothing where the configuration sells no such ticket. */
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

/** Opens a message that only has to be sent. */
export const messageLink = ({ recipient, smsContent }: Pick<SmsTicket, 'recipient' | 'smsContent'>) =>
  `sms:${recipient}${getSMSDivider()}body=${smsContent}`;
