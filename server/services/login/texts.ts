import type { Kind } from '../../accounts';
import type { Language } from '../../pages/page';

interface Texts {
  logIn: string;
  signUp: string;
  choose: string;
  noAccount: string;
  hasAccount: string;
  givenName: string;
  familyName: string;
  email: string;
  incomplete: string;
  cancel: string;
  done: string;
  close: string;
  words: Record<Kind, string>;
}

export const texts: Record<Language, Texts> = {
  nl: {
    logIn: 'Log in',
    signUp: 'Maak een account',
    choose: 'Wie ben je vandaag? Dit is het lokale netwerk: je hebt geen wachtwoord nodig.',
    noAccount: 'Nog geen account? Maak er een',
    hasAccount: 'Ik heb al een account',
    givenName: 'Voornaam',
    familyName: 'Achternaam',
    email: 'E-mailadres',
    incomplete: 'Vul je naam en een geldig e-mailadres in.',
    cancel: 'Annuleer',
    done: 'Klaar!',
    close: 'Je kunt dit venster sluiten en teruggaan naar de app.',
    words: {
      complete: 'Heeft favorieten, een thuis en routes, en kan meteen tickets kopen',
      new: 'Gloednieuw: heeft nog helemaal niets',
      unverified: 'Heeft het e-mailadres nog niet bevestigd',
      'without-favorites': 'Reist al lang, maar zonder favorieten',
      beta: 'Test nieuwe versies van de app',
      tickets: 'Heeft tickets in alle soorten en maten, en bewaarde betaalmethodes',
      cards: 'Heeft zes PIVEX-kaarten en stapt digitaal op',
      joint: 'Heeft Tolvia-tickets, ook één in gebruik',
    },
  },
  fr: {
    logIn: 'Se connecter',
    signUp: 'Créer un compte',
    choose: "Qui êtes-vous aujourd'hui ? Ceci est le réseau local : aucun mot de passe n'est nécessaire.",
    noAccount: 'Pas encore de compte ? Créez-en un',
    hasAccount: "J'ai déjà un compte",
    givenName: 'Prénom',
    familyName: 'Nom',
    email: 'Adresse e-mail',
    incomplete: 'Indiquez votre nom et une adresse e-mail valable.',
    cancel: 'Annuler',
    done: "C'est fait !",
    close: "Vous pouvez fermer cette fenêtre et revenir à l'app.",
    words: {
      complete: 'A des favoris, un domicile et des itinéraires, et peut acheter des tickets',
      new: "Tout nouveau : n'a encore rien du tout",
      unverified: "N'a pas encore confirmé son adresse e-mail",
      'without-favorites': 'Voyage depuis longtemps, mais sans favoris',
      beta: "Teste les nouvelles versions de l'app",
      tickets: 'A des tickets de toutes les sortes et des moyens de paiement enregistrés',
      cards: 'A six cartes PIVEX et utilise la montée digitale',
      joint: 'A des tickets Tolvia, dont un en cours',
    },
  },
  en: {
    logIn: 'Log in',
    signUp: 'Create an account',
    choose: 'Who are you today? This is the local network: you need no password.',
    noAccount: 'No account yet? Create one',
    hasAccount: 'I already have an account',
    givenName: 'First name',
    familyName: 'Last name',
    email: 'E-mail address',
    incomplete: 'Please fill in your name and a valid e-mail address.',
    cancel: 'Cancel',
    done: 'Done!',
    close: 'You can close this window and go back to the app.',
    words: {
      complete: 'Has favorites, a home and routes, and is ready to buy tickets',
      new: 'Brand new: has nothing at all yet',
      unverified: 'Has not confirmed the e-mail address yet',
      'without-favorites': 'A traveller of old, but without favorites',
      beta: 'Tries new versions of the app',
      tickets: 'Holds tickets in every state, and saved payment methods',
      cards: 'Has six PIVEX cards and boards digitally',
      joint: 'Holds Tolvia tickets, one of them in use',
    },
  },
};
