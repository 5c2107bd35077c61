import type { FastifyInstance } from 'fastify';
import { sendArticle } from '../../pages/article';
import { html } from '../../pages/html';
import { languageFrom, sendPage, type Language } from '../../pages/page';
import {
  activation,
  cardRequest,
  cookies,
  crowdedness,
  kelbo,
  mailPreferences,
  privacy,
  renewal,
  socialPage,
  storePage,
  terms,
  testersGroup,
  thanks,
  travelPasses,
  travelTerms,
} from './articles';

const languages: Language[] = ['nl', 'fr', 'en'];
const articles = { privacy, cookies, crowdedness, kelbo };
const termsAddresses = {
  nl: '/verkoopsvoorwaarden',
  fr: '/verkoopsvoorwaarden-fr',
  en: '/verkoopsvoorwaarden-eng',
};

/** The terms of travel in each language. */
const travelTermsAddresses = {
  nl: '/reisvoorwaarden',
  fr: '/reisvoorwaarden-fr',
  en: '/reisvoorwaarden-eng',
};

const contact = {
  nl: {
    title: 'Schrijf ons',
    email: 'Je e-mailadres',
    message: 'Waarmee kunnen we helpen?',
    send: 'Verstuur',
  },
  fr: {
    title: 'Écrivez-nous',
    email: 'Votre adresse e-mail',
    message: 'Comment vous aider ?',
    send: 'Envoyer',
  },
  en: { title: 'Write to us', email: 'Your e-mail address', message: 'How can we help?', send: 'Send' },
};

/** The pages of the operator's website and help centre that the app opens. */
export const serveWebsite = async (app: FastifyInstance) => {
  for (const language of languages) {
    for (const [name, article] of Object.entries(articles)) {
      app.get(`/${language}/${name}`, (_, reply) => sendArticle(reply, article, language));
    }
    app.get(travelTermsAddresses[language], (_, reply) => sendArticle(reply, travelTerms, language));
    app.get(`/${language}/voettekst/privacy.html`, (_, reply) => sendArticle(reply, privacy, language));
    app.get(termsAddresses[language], (_, reply) => sendArticle(reply, terms, language));

    const url = `/hc/${language}/requests/new`;
    app.get(url, (_, reply) => {
      const { title, email, message, send } = contact[language];
      const content = html`<main>
        <h1>${title}</h1>
        <form method="post">
          <label>${email} <input name="email" type="email" autocomplete="email" required /></label>
          <label>${message} <textarea name="message" rows="6" maxlength="5000" required></textarea></label>
          <button class="button">${send}</button>
        </form>
      </main>`;
      return sendPage(reply, { language, title, content });
    });
    app.post(url, (_, reply) => sendArticle(reply, thanks, language));
  }
  app.get('/hc/activate-ticket', ({ headers }, reply) =>
    sendArticle(reply, activation, languageFrom(headers['accept-language'] ?? '')),
  );
  // Pages on travel passes, which the app opens by their Dutch addresses.
  const passes = {
    '/nl/abonnementen/e-sales/': travelPasses,
    '/nl/abonnementen/verlengen/:id': renewal,
    '/nl/mijn-ravelo/abonnementen': cardRequest,
  };
  // Pages of other websites, with one address for all languages.
  const elsewhere = {
    '/social/ravelo': socialPage,
    '/social/ravelo-testers': testersGroup,
    '/mail/preferences': mailPreferences,
    '/store/ravelo': storePage,
  };
  for (const [url, article] of Object.entries({ ...passes, ...elsewhere })) {
    app.get(url, ({ headers }, reply) =>
      sendArticle(reply, article, languageFrom(headers['accept-language'] ?? '')),
    );
  }
};
