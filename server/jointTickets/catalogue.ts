import type { InLanguages } from '../pages/page';

interface Tariff {
  tariffId: number;
  name: InLanguages;
  description: InLanguages;
  article: { articleId: number; articleCode: string; price: number; nbOfTicket: number };
}

const same = (text: string): InLanguages => ({ nl: text, fr: text, en: text });

const city: InLanguages = {
  nl: 'Eén uur lang overstappen tussen de vier maatschappijen in de stad.',
  fr: 'Une heure de correspondances entre les quatre sociétés dans la ville.',
  en: 'Transfer between the four companies in the city for one hour.',
};
const wide: InLanguages = {
  nl: 'Eén uur lang overstappen tussen de vier maatschappijen, in de stad en tot ver erbuiten.',
  fr: "Une heure de correspondances entre les quatre sociétés, dans la ville et loin autour d'elle.",
  en: 'Transfer between the four companies for one hour, in the city and far around it.',
};

export const tariffs: Tariff[] = [
  {
    tariffId: 2001,
    name: same('Tolvia'),
    description: city,
    article: { articleId: 2001, articleCode: 'TV-1', price: 260, nbOfTicket: 1 },
  },
  {
    tariffId: 2010,
    name: { nl: 'Tolvia 10 ritten', fr: 'Tolvia 10 trajets', en: 'Tolvia 10 rides' },
    description: city,
    article: { articleId: 2010, articleCode: 'TV-10', price: 2000, nbOfTicket: 10 },
  },
  {
    tariffId: 2101,
    name: same('Tolvia XL'),
    description: wide,
    article: { articleId: 2101, articleCode: 'TVXL-1', price: 440, nbOfTicket: 1 },
  },
];

export const tariffOf = (tariffId: number) => tariffs.find(one => one.tariffId === tariffId)!;
