import { hour, product, text, type Product } from './product';

const cityAnd = (nl: string, fr: string, en: string) =>
  text(
    `Met steun van je **gemeente**: ${nl}`,
    `Avec le soutien de votre **commune** : ${fr}`,
    `Supported by your **municipality**: ${en}`,
  );

/** Tickets for groups, campaigns and towns. */
export const specialProducts: Product[] = [
  product(
    'MGR',
    {
      name: text('Groepsticket', 'Ticket de groupe', 'Group ticket'),
      short: text(
        '**60 minuten** samen reizen, tot 5 personen',
        '**60 minutes** de voyage ensemble, jusqu’à 5 personnes',
        '**60 minutes** together, for up to 5 people',
      ),
      long: text(
        'Eén code voor jullie allemaal: stap samen op en stap samen uit.',
        'Un seul code pour tout le groupe : montez et descendez ensemble.',
        'One code for all of you: get on and off together.',
      ),
      validity: hour,
    },
    60,
    { price: 250 },
  ),
  product(
    'MDU',
    {
      name: text('Duoticket', 'Ticket duo', 'Ticket for two'),
      short: text('**24 uur** met z’n tweeën', '**24 heures** à deux', '**24 hours** for two'),
      long: text(
        'De 24 uur beginnen wanneer je het ticket activeert.',
        "Les 24 heures commencent à l'activation du ticket.",
        'The 24 hours begin when you activate the ticket.',
      ),
      validity: text('24 uur', '24 heures', '24 hours'),
    },
    24 * 60,
    { price: 700 },
  ),
  product(
    'MTR',
    {
      name: text('Probeerticket', "Ticket d'essai", 'Trial ticket'),
      short: text(
        '**Gratis** kennismaken met bus en tram',
        'Découvrez **gratuitement** le bus et le tram',
        'Get to know bus and tram for **free**',
      ),
      long: text(
        'Eén probeerticket per dag, zolang de actie loopt.',
        "Un ticket d'essai par jour, tant que l'action dure.",
        'One trial ticket a day, for as long as the offer lasts.',
      ),
      validity: hour,
    },
    60,
    { price: 0 },
  ),
  product(
    'DCY',
    {
      name: text('Shoppingticket', 'Ticket shopping', 'Shopping ticket'),
      short: cityAnd(
        'op zaterdag naar de winkels',
        'le samedi dans les magasins',
        'to the shops on a Saturday',
      ),
      long: text(
        'De stad betaalt de helft van je rit naar het centrum.',
        'La ville paie la moitié de votre trajet vers le centre.',
        'The city pays half of your ride into the centre.',
      ),
      validity: hour,
    },
    60,
    { price: 150 },
  ),
  product(
    'DSC',
    {
      name: text('Schoolbusticket', 'Ticket bus scolaire', 'School bus ticket'),
      short: cityAnd('naar school en terug', "l'aller et retour vers l'école", 'to school and back'),
      long: text(
        'Voor leerlingen die in de stad wonen.',
        'Pour les élèves qui habitent la ville.',
        'For pupils who live in the city.',
      ),
      validity: text('12 uur', '12 heures', '12 hours'),
    },
    12 * 60,
    { price: 0 },
  ),
  product(
    'DVI',
    {
      name: text('Dorpsticket', 'Ticket du village', 'Village ticket'),
      short: cityAnd('van het dorp naar de stad', 'du village à la ville', 'from the village into town'),
      long: text(
        'Voor wie buiten de stad woont en de auto laat staan.',
        'Pour ceux qui habitent hors de la ville et laissent la voiture.',
        'For those who live outside the city and leave the car at home.',
      ),
      validity: hour,
    },
    60,
    { price: 100 },
  ),
];
