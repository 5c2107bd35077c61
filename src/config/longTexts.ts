import type { InLanguages } from './remote/document';

const soon = (text: string): InLanguages => ({ en: text, nl: text, fr: text });

export const consentIntroduction = soon('We would like to use data about how you travel and use the app.');

export const consentDescriptions = {
  travelInformation: soon('Messages about arrival times, delays and changes on your journeys.'),
  notifications: soon('Travel information sent as push notifications.'),
  analytics: soon('Statistics on the use of the website and the app, and help in finding errors.'),
  location: soon('Your exact position serves to plan routes and find the stops nearby.'),
  offers: soon('Offers in the app, by e-mail and in advertisements elsewhere.'),
};

/** `fee` in euros, with a decimal comma. */
export const smsTicketDescription = (fee: string): InLanguages =>
  soon(`The message is charged on your phone bill or credit, with a fee of ${fee} euro per message.`);
