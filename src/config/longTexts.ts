import type { InLanguages } from './remote/document';

export const consentIntroduction: InLanguages = {
  en: 'Ravelo would like to use data about your rides, your purchases and how you use the app. That way we can offer you a better experience and send you messages that suit you, by e-mail or in other ways.\n\nTap "Accept all" to allow every use, or "Set preferences" to choose for yourself. Tap a use to read more about it.',
  nl: 'Ravelo gebruikt graag gegevens over je ritten, je aankopen en hoe je de app gebruikt. Zo kunnen we je een betere ervaring bieden en je berichten sturen die bij je passen, via e-mail of op een andere manier.\n\nTik op "Alles aanvaarden" om elk gebruik toe te staan, of op "Voorkeuren instellen" om zelf te kiezen. Tik op een gebruik om er meer over te lezen.',
  fr: "Ravelo souhaite utiliser des données sur vos trajets, vos achats et votre utilisation de l'app. Nous pouvons ainsi vous offrir une meilleure expérience et vous envoyer des messages qui vous correspondent, par e-mail ou par d'autres canaux.\n\nTouchez « Tout accepter » pour autoriser toutes les utilisations, ou « Définir mes préférences » pour choisir vous-même. Touchez une utilisation pour en savoir plus.",
};

export const consentDescriptions = {
  travelInformation: {
    en: 'Receive messages in the app about arrival times, delays and timetable changes that matter to you. We base them on your rides, your purchases and your current location.',
    nl: 'Krijg berichten in de app over aankomsttijden, vertragingen en wijzigingen in de dienstregeling die voor jou belangrijk zijn. We baseren ons op je ritten, je aankopen en je huidige locatie.',
    fr: "Recevez dans l'app des messages sur les heures d'arrivée, les retards et les changements d'horaire qui vous concernent. Nous nous basons sur vos trajets, vos achats et votre position actuelle.",
  },
  notifications: {
    en: 'Receive travel information that is relevant to you as push notifications.',
    nl: 'Krijg reisinfo die voor jou relevant is als pushmelding.',
    fr: 'Recevez les infos voyage utiles pour vous sous forme de notifications push.',
  },
  analytics: {
    en: 'Ravelo may place cookies and use similar techniques to gather statistics on the use of the website and the app, and to find errors.',
    nl: 'Ravelo mag cookies plaatsen en gelijkaardige technieken gebruiken om statistieken over het gebruik van de website en de app te verzamelen en om fouten op te sporen.',
    fr: "Ravelo peut placer des cookies et utiliser des techniques similaires pour établir des statistiques sur l'utilisation du site web et de l'app, et pour détecter des erreurs.",
  },
  location: {
    en: 'We use the exact position of your device, like a dot on a map, to plan your routes and to find the stops near you.',
    nl: 'We gebruiken de exacte positie van je toestel, zoals een stip op een kaart, om je routes te plannen en de haltes in je buurt te vinden.',
    fr: 'Nous utilisons la position exacte de votre appareil, comme un point sur une carte, pour planifier vos itinéraires et trouver les arrêts proches.',
  },
  offers: {
    en: 'Receive offers and promotions through the app, by e-mail or in advertisements on other websites, such as newspapers and social media. We choose them based on your rides, your purchases and how you use the app.',
    nl: 'Krijg aanbiedingen en promoties via de app, via e-mail of in advertenties op andere websites, zoals kranten en sociale media. We kiezen ze op basis van je ritten, je aankopen en hoe je de app gebruikt.',
    fr: "Recevez des offres et des promotions via l'app, par e-mail ou dans des publicités sur d'autres sites web, comme les journaux et les réseaux sociaux. Nous les choisissons sur la base de vos trajets, de vos achats et de votre utilisation de l'app.",
  },
} satisfies Record<string, InLanguages>;

/** `fee` in euros, with a decimal comma. */
export const smsTicketDescription = (fee: string): InLanguages => ({
  en: `You pay for your ticket through the invoice or the credit of your mobile operator. A fee of ${fee} euro is added for each message.`,
  nl: `Je betaalt je ticket via de factuur of het belkrediet van je mobiele operator. Per sms komt er ${fee} euro bij.`,
  fr: `Vous payez votre ticket via la facture ou le crédit d'appel de votre opérateur mobile. Des frais de ${fee} euro s'ajoutent par SMS.`,
});
