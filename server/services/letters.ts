import type { Article } from '../pages/article';

export interface Letter extends Article {
  id: string;
  /** Relative to now, if no time is given. */
  hoursAgo: number;
  sentAt?: number;
  /** The analytics event for opening it. */
  event?: string;
}

/** The initial messages, newest first. */
export const letters: Letter[] = [
  {
    id: 'night-buses',
    hoursAgo: 5,
    event: 'OPEN_MESSAGE_NIGHT_BUSES',
    title: {
      nl: 'Dit weekend later naar huis',
      fr: 'Ce week-end, rentrez plus tard',
      en: 'Go home later this weekend',
    },
    text: {
      nl: 'Op vrijdag en zaterdag rijden de trams 1, 4 en 9 een uur langer vanaf het Stadsplein.\n\nJe gewone ticket of abonnement is geldig. In de app zie je bij je halte wanneer de laatste vertrekt.',
      fr: "Vendredi et samedi, les trams 1, 4 et 9 circulent une heure de plus au départ de la Place de la Ville.\n\nVotre ticket ou abonnement habituel est valable. Consultez l'heure du dernier départ à votre arrêt dans l'app.",
      en: 'On Friday and Saturday trams 1, 4 and 9 run an hour longer from the Stadsplein.\n\nYour usual ticket or pass is valid. See at your stop in the app when the last one leaves.',
    },
  },
  {
    id: 'works-old-rampart',
    hoursAgo: 51,
    title: {
      nl: 'Werken aan de Oude Vest',
      fr: 'Travaux au Vieux Rempart',
      en: 'Works on the Oude Vest',
    },
    text: {
      nl: 'De sporen aan de Oude Vest worden vernieuwd. Enkele lijnen volgen daarom een andere weg en sommige haltes worden tijdelijk niet bediend.\n\nKijk voor je vertrekt bij je halte: daar staat welke halte in de buurt je wel kunt gebruiken.',
      fr: 'Les voies du Vieux Rempart sont renouvelées. Quelques lignes suivent donc un autre parcours et certains arrêts ne sont temporairement pas desservis.\n\nAvant de partir, consultez votre arrêt : vous y verrez quel arrêt proche vous pouvez utiliser.',
      en: 'The tracks on the Oude Vest are being renewed. Some lines therefore take another way, and some stops are not served for a while.\n\nHave a look at your stop before you leave: it shows which stop nearby you can use.',
    },
  },
  {
    id: 'welcome',
    hoursAgo: 24 * 12,
    title: { nl: 'Welkom bij Ravelo', fr: 'Bienvenue chez Ravelo', en: 'Welcome to Ravelo' },
    text: {
      nl: 'Fijn dat je met ons reist! Bewaar je haltes en lijnen als favoriet, dan zie je je volgende vertrek zodra je de app opent.',
      fr: "Merci de voyager avec nous ! Ajoutez vos arrêts et vos lignes à vos favoris : vous verrez votre prochain départ dès l'ouverture de l'app.",
      en: 'Good to have you on board! Keep your stops and lines as favorites, and you see your next departure as soon as you open the app.',
    },
  },
];
