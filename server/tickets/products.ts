import { hour, product, SMS_NUMBER, text, type Product } from './product';
import { specialProducts } from './specialProducts';

/** All current and former products, by id. */
export const products: Record<string, Product> = Object.fromEntries(
  [
    product(
      'M60',
      {
        name: text('60 minuten', '60 minutes', '60 minutes'),
        short: text(
          '**60 minuten** reizen met bus en tram',
          '**60 minutes** de voyage en bus et en tram',
          '**60 minutes** on bus and tram',
        ),
        long: text(
          'Overstappen mag zo vaak je wilt. Stap op voor de tijd om is, dan rijd je gewoon tot je halte mee.',
          'Changez aussi souvent que vous voulez. Montez avant la fin du temps et voyagez jusqu’à votre arrêt.',
          'Change as often as you like. Board before the time is over and travel on to your stop.',
        ),
        validity: hour,
      },
      60,
      {
        price: 300,
        smsAlternative: text(
          `Stuur RV naar ${SMS_NUMBER}`,
          `Envoyez RV au ${SMS_NUMBER}`,
          `Text RV to ${SMS_NUMBER}`,
        ),
      },
    ),
    product(
      'ML',
      {
        name: text('10-rittenticket', 'Carte 10 trajets', '10-ride ticket'),
        short: text(
          '**10 ritten** van 60 minuten',
          '**10 trajets** de 60 minutes',
          '**10 rides** of 60 minutes',
        ),
        long: text(
          'Activeer een rit telkens als je opstapt. Reis je samen, activeer dan een rit per persoon.',
          'Activez un trajet à chaque montée. Si vous voyagez ensemble, activez un trajet par personne.',
          'Activate a ride each time you board. If you travel together, activate one ride for each person.',
        ),
        validity: hour,
      },
      60,
      { nrOfTickets: 10, price: 1800 },
    ),
    product(
      'M1D',
      {
        name: text('Dagticket', "Ticket d'un jour", 'Day ticket'),
        short: text(
          '**24 uur** reizen op alle lijnen',
          '**24 heures** sur toutes les lignes',
          '**24 hours** on all lines',
        ),
        long: text(
          'De 24 uur beginnen wanneer je het ticket activeert.',
          "Les 24 heures commencent à l'activation du ticket.",
          'The 24 hours begin when you activate the ticket.',
        ),
        validity: text('24 uur', '24 heures', '24 hours'),
      },
      24 * 60,
      { price: 850 },
    ),
    product(
      'PR1',
      {
        name: text('Parkeren en reizen', 'Parking et voyage', 'Park and ride'),
        short: text(
          '12 uur **parkeren** en reizen naar het centrum',
          '12 heures de **parking** et le trajet vers le centre',
          '12 hours of **parking** and the ride into town',
        ),
        long: text(
          'Rijd eerst de parking op. Geef daarna je nummerplaat in: de slagboom gaat vanzelf open als je vertrekt.',
          "Entrez d'abord dans le parking. Indiquez ensuite votre plaque : la barrière s'ouvre toute seule au départ.",
          'Drive into the car park first. Then enter your plate: the barrier opens by itself when you leave.',
        ),
        validity: text('12 uur', '12 heures', '12 hours'),
      },
      12 * 60,
      { price: 450, metadata: ['LICENSE_PLATE'], captureTravelContext: 'MANUAL' },
    ),
    product(
      'MEV',
      {
        name: text('Lichtfeest', 'Fête des lumières', 'Festival of lights'),
        short: text(
          'Heen en terug naar het **Lichtfeest**',
          'Aller et retour à la **Fête des lumières**',
          'There and back to the **Festival of lights**',
        ),
        long: text(
          'Je kunt het ticket activeren vanaf de eerste dag van het feest.',
          'Vous pouvez activer le ticket dès le premier jour de la fête.',
          'You can activate the ticket from the first day of the festival on.',
        ),
        validity: text('12 uur', '12 heures', '12 hours'),
      },
      12 * 60,
      { price: 500, captureTravelContext: 'MANUAL' },
    ),
    ...specialProducts,
  ].map(one => [one.info.id, one]),
);
