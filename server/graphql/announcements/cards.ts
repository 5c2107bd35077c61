import type { AnnouncementEvent } from '@/backend/graphqlOperations';
import type { InLanguages } from '../../pages/page';
import type { Moment } from '../../world';
import { joined, longDate, shortDate } from '../texts';

/** An announcement, with its start if that is in the future. */
export interface News {
  event: AnnouncementEvent;
  from?: Moment;
}

const since: InLanguages = { nl: 'Nu van kracht', fr: 'En vigueur', en: 'In effect now' };
const asOf: InLanguages = { nl: 'Vanaf ', fr: 'À partir du ', en: 'From ' };

/** The common fields of all announcements. */
export const cardOf = (title: InLanguages, description: InLanguages, from?: Moment) => {
  const spokenDate = from === undefined ? since : joined(asOf, longDate(from));
  return {
    dateBadge: from === undefined ? since : joined(asOf, shortDate(from)),
    dateBadgeAccessible: spokenDate,
    cardTitle: title,
    cardDescription: description,
    cardAccessibilityLabel: joined(title, '. ', withoutMarks(description), ' ', spokenDate),
  };
};

/** Removes the "**" for bold text. */
const withoutMarks = ({ nl, fr, en }: InLanguages): InLanguages => ({
  nl: nl.replaceAll('**', ''),
  fr: fr.replaceAll('**', ''),
  en: en.replaceAll('**', ''),
});

/** Planned changes always start this many days from now. */
export const DAYS_AHEAD = 7;

export const bookAhead: InLanguages = {
  nl: 'Reserveer je rit **vooraf**.',
  fr: "Réservez votre trajet **à l'avance**.",
  en: 'Book your ride **ahead**.',
};
