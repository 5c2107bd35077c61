import type { Article } from '../../pages/article';

export const privacy: Article = {
  title: { nl: 'Je privacy', fr: 'Votre vie privée', en: 'Your privacy' },
  text: {
    nl: 'We gebruiken je gegevens om je te vervoeren, je tickets te bewaren en je te helpen als er iets misgaat. Voor al de rest vragen we eerst je toestemming.\n\nJe beslist per doel, en je kunt je keuze altijd aanpassen in de app onder Meer.',
    fr: "Nous utilisons vos données pour vous transporter, conserver vos tickets et vous aider en cas de problème. Pour tout le reste, nous demandons d'abord votre accord.\n\nVous décidez pour chaque usage et pouvez changer d'avis à tout moment dans l'app, sous Plus.",
    en: 'We use your data to take you places, to keep your tickets and to help when something goes wrong. For everything else we ask you first.\n\nYou decide for each purpose, and you can change your mind at any time in the app, under More.',
  },
};

export const cookies: Article = {
  title: { nl: 'Cookies', fr: 'Cookies', en: 'Cookies' },
  text: {
    nl: 'De app onthoudt op je toestel wat ze nodig heeft om te werken: je taal, je instellingen en je login.\n\nCijfers over het gebruik verzamelen we alleen als je daar toestemming voor geeft.',
    fr: "L'app garde sur votre appareil ce dont elle a besoin pour fonctionner : votre langue, vos paramètres et votre connexion.\n\nNous ne recueillons des statistiques d'utilisation qu'avec votre accord.",
    en: 'The app keeps on your device what it needs to work: your language, your settings and your login.\n\nWe only collect figures about its use when you agree.',
  },
};

export const crowdedness: Article = {
  title: { nl: 'Hoe druk wordt het?', fr: 'Y aura-t-il du monde ?', en: 'How busy will it be?' },
  text: {
    nl: 'Bij een vertrek zie je hoeveel plaats er waarschijnlijk is: veel zitplaatsen, enkele zitplaatsen, staanplaatsen of bijna vol.\n\nWe berekenen dat uit eerdere ritten op hetzelfde uur. Een gelegenheid in de buurt kan dus voor een verrassing zorgen.',
    fr: "À chaque départ, vous voyez la place probable à bord : beaucoup de places assises, quelques places assises, places debout ou presque complet.\n\nNous le calculons d'après les trajets précédents à la même heure. Un événement dans le quartier peut donc réserver une surprise.",
    en: 'A departure shows how much room there will probably be: many seats, a few seats, standing room or nearly full.\n\nWe work it out from earlier rides at the same hour, so an event nearby can still surprise you.',
  },
};

export const kelbo: Article = {
  title: { nl: 'Kelbo werd Flex', fr: 'Kelbo est devenu Flex', en: 'Kelbo became Flex' },
  text: {
    nl: 'De belbus Kelbo rijdt niet meer volgens een vaste dienstregeling. Je reserveert nu een rit met het flexvervoer, tot een half uur voor je vertrekt.\n\nZoek in de app je halte op om te zien in welk flexgebied ze ligt.',
    fr: "Le bus à la demande Kelbo n'a plus d'horaire fixe. Vous réservez désormais un trajet en transport flexible, jusqu'à une demi-heure avant le départ.\n\nCherchez votre arrêt dans l'app pour voir dans quelle zone flex il se trouve.",
    en: 'The on-demand bus Kelbo no longer has a fixed timetable. You now book a ride with the flexible transport, up to half an hour before you leave.\n\nLook up your stop in the app to see which flex area it lies in.',
  },
};

export const terms: Article = {
  title: { nl: 'Verkoopsvoorwaarden', fr: 'Conditions de vente', en: 'Terms of sale' },
  text: {
    nl: 'Een ticket uit de app is geldig vanaf het moment dat je het activeert, voor de duur die erop staat. Activeer het voor je opstapt.\n\nHet ticket staat in je account. Je toont het wanneer een controleur erom vraagt.\n\nJe kunt je geld terugvragen tot een jaar na je aankoop, als je het ticket niet hebt geactiveerd.',
    fr: "Un ticket de l'app est valable dès son activation, pour la durée indiquée. Activez-le avant de monter.\n\nLe ticket se trouve dans votre compte. Vous le présentez à la demande d'un contrôleur.\n\nVous pouvez demander un remboursement jusqu'à un an après votre achat, si vous n'avez pas activé le ticket.",
    en: "A ticket from the app is valid from the moment you activate it, for as long as it says. Activate it before you get on.\n\nThe ticket is in your account. You show it when an inspector asks.\n\nYou can ask for a refund up to a year after your purchase, if you haven't activated the ticket.",
  },
};

export const activation: Article = {
  title: {
    nl: 'Je ticket activeren lukt niet',
    fr: "Impossible d'activer votre ticket",
    en: 'Your ticket cannot be activated',
  },
  text: {
    nl: 'Controleer of je internet hebt en probeer het opnieuw.\n\nLukt het nog altijd niet? Koop dan een ticket via sms en laat het ons weten via het contactformulier. We betalen je terug.',
    fr: 'Vérifiez votre connexion à internet et réessayez.\n\nToujours rien ? Achetez un ticket par SMS et écrivez-nous via le formulaire de contact. Nous vous remboursons.',
    en: 'Check that you are online and try again.\n\nStill no luck? Buy a ticket by text message and tell us with the contact form. We will pay you back.',
  },
};

export const thanks: Article = {
  title: { nl: 'Bedankt!', fr: 'Merci !', en: 'Thank you!' },
  text: {
    nl: 'We hebben je bericht ontvangen en antwoorden binnen twee werkdagen.',
    fr: 'Nous avons bien reçu votre message et répondons dans les deux jours ouvrables.',
    en: 'We have your message and will answer within two working days.',
  },
};

export const travelPasses: Article = {
  title: { nl: 'Koop een abonnement', fr: 'Acheter un abonnement', en: 'Buy a travel pass' },
  text: {
    nl: 'Kies het abonnement dat bij je past: per maand of voor een heel jaar. Je zet het op de PIVEX-kaart die je al hebt, of je vraagt er meteen een nieuwe bij.',
    fr: "Choisissez l'abonnement qui vous convient : au mois ou pour une année entière. Vous le chargez sur votre carte PIVEX ou en demandez une nouvelle en même temps.",
    en: 'Choose the travel pass that suits you: by the month or for a whole year. It goes on the PIVEX card that you have, or you ask for a new one with it.',
  },
};

export const renewal: Article = {
  title: { nl: 'Verleng je abonnement', fr: 'Prolonger votre abonnement', en: 'Renew your travel pass' },
  text: {
    nl: 'Je abonnement loopt gewoon door op dezelfde PIVEX-kaart. Je betaalt met je bankkaart en reist verder zonder een dag te missen.',
    fr: 'Votre abonnement continue sur la même carte PIVEX. Vous payez avec votre carte bancaire et voyagez sans perdre un jour.',
    en: 'Your travel pass simply goes on, on the same PIVEX card. You pay by bank card and travel on without missing a day.',
  },
};

export const cardRequest: Article = {
  title: {
    nl: 'Vraag een nieuwe PIVEX-kaart',
    fr: 'Demander une nouvelle carte PIVEX',
    en: 'Request a new PIVEX card',
  },
  text: {
    nl: 'We sturen je nieuwe kaart naar je officiële adres. Je abonnementen staan er al op.',
    fr: 'Nous envoyons votre nouvelle carte à votre adresse officielle. Vos abonnements y sont déjà.',
    en: 'We send your new card to your official address. Your travel passes are already on it.',
  },
};

export const travelTerms: Article = {
  title: { nl: 'Reisvoorwaarden', fr: 'Conditions de voyage', en: 'Travel conditions' },
  text: {
    nl: 'Stap op met een geldig ticket of abonnement en toon het wanneer een controleur erom vraagt.\n\nLaat je zitplaats aan wie ze harder nodig heeft, en hou het proper en rustig voor iedereen.',
    fr: "Montez à bord avec un ticket ou un abonnement valable et montrez-le à la demande d'un contrôleur.\n\nCédez votre place à qui en a plus besoin et respectez la propreté et le calme pour tous.",
    en: 'Get on with a valid ticket or travel pass, and show it when an inspector asks.\n\nLeave your seat to those who need it more, and keep it clean and quiet for everybody.',
  },
};

export const socialPage: Article = {
  title: { nl: 'Ravelo op Facebook', fr: 'Ravelo sur Facebook', en: 'Ravelo on Facebook' },
  text: {
    nl: 'Nieuws van onderweg, achter de schermen en af en toe een prijsvraag.',
    fr: 'Les nouvelles du réseau, les coulisses et, de temps en temps, un concours.',
    en: 'News from the road, a look behind the scenes and now and then a competition.',
  },
};

export const testersGroup: Article = {
  title: { nl: 'De testers van Ravelo', fr: 'Les testeurs de Ravelo', en: 'The testers of Ravelo' },
  text: {
    nl: 'Deel hier je ideeën voor de app met andere testers en met de makers.',
    fr: "Partagez ici vos idées pour l'app avec les autres testeurs et avec l'équipe.",
    en: 'Share your ideas for the app here, with other testers and with its makers.',
  },
};

export const mailPreferences: Article = {
  title: {
    nl: 'Welke mails wil je?',
    fr: 'Quels e-mails souhaitez-vous ?',
    en: 'Which e-mails do you want?',
  },
  text: {
    nl: 'Je krijgt e-mails over storingen en omleidingen op jouw lijnen en haltes. Uitschrijven kan onderaan in elke mail.',
    fr: 'Vous recevez des e-mails sur les perturbations et déviations de vos lignes et arrêts. Un lien en bas de chaque e-mail permet de vous désinscrire.',
    en: 'You get e-mails about disruptions and diversions on your lines and stops. You can unsubscribe at the foot of each of them.',
  },
};

export const storePage: Article = {
  title: { nl: 'Ravelo in de Play Store', fr: 'Ravelo dans le Play Store', en: 'Ravelo in the Play Store' },
  text: {
    nl: 'Hier installeer je de app, word je lid van het testprogramma of verlaat je het weer.',
    fr: "Installez ici l'app, rejoignez le programme de test ou quittez-le.",
    en: 'Install the app here, join the testing programme or leave it again.',
  },
};
