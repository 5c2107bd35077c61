import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { Account, Accounts } from '../accounts';
import { html } from '../pages/html';
import { languageFrom, locales, sendPage, type Language } from '../pages/page';
import type { Clock } from '../world';

interface Confirmation {
  /** Random, since it is part of the confirmation link. */
  id: string;
  accountId: string;
  email: string;
  givenName: string;
  sentAt: number;
}

/** A mailbox with all e-mails to travellers. */
export const createMailbox = (clock: Clock, accounts: Accounts) => {
  let letters: Confirmation[] = [];
  return {
    /** Newest first. */
    letters: () => letters,
    askToConfirm({ id: accountId, email, person }: Account) {
      const letter = { id: randomUUID(), accountId, email, givenName: person.givenName ?? '' };
      letters = [{ ...letter, sentAt: clock.now() }, ...letters].slice(0, 50);
    },
    /** Confirms the e-mail address by its link; false if the e-mail or the account no longer exists. */
    confirm(id: string) {
      const letter = letters.find(one => one.id === id);
      const account = letter && accounts.find(letter.accountId);
      if (account) account.emailVerified = true;
      return Boolean(account);
    },
    reset() {
      letters = [];
    },
  };
};

export type Mailbox = ReturnType<typeof createMailbox>;

const texts: Record<
  Language,
  Record<'title' | 'empty' | 'to' | 'dear' | 'ask' | 'confirm' | 'done' | 'gone', string>
> = {
  nl: {
    title: 'Mailbox',
    empty: 'Er is nog geen post. Maak een account of vraag een nieuwe bevestigingsmail.',
    to: 'Aan:',
    dear: 'Dag',
    ask: 'Bevestig je e-mailadres, dan staat je account helemaal klaar.',
    confirm: 'Bevestig mijn e-mailadres',
    done: 'Bedankt! Je e-mailadres is bevestigd.',
    gone: 'Deze link werkt niet meer.',
  },
  fr: {
    title: 'Boîte mail',
    empty: 'Pas encore de courrier. Créez un compte ou demandez un nouvel e-mail de confirmation.',
    to: 'À :',
    dear: 'Bonjour',
    ask: 'Confirmez votre adresse e-mail et votre compte est prêt.',
    confirm: 'Confirmer mon adresse e-mail',
    done: 'Merci ! Votre adresse e-mail est confirmée.',
    gone: 'Ce lien ne fonctionne plus.',
  },
  en: {
    title: 'Mailbox',
    empty: 'No post yet. Create an account, or ask for a new confirmation e-mail.',
    to: 'To:',
    dear: 'Hello',
    ask: 'Confirm your e-mail address, and your account is ready.',
    confirm: 'Confirm my e-mail address',
    done: 'Thank you! Your e-mail address is confirmed.',
    gone: 'This link no longer works.',
  },
};

export const serveMailbox = async (app: FastifyInstance, { mailbox }: { mailbox: Mailbox }) => {
  app.get('/mailbox', ({ headers }, reply) => {
    const language = languageFrom(headers['accept-language'] ?? '');
    const text = texts[language];
    const written = new Intl.DateTimeFormat(locales[language], {
      dateStyle: 'medium',
      timeStyle: 'short',
      timeZone: 'Europe/Brussels',
    });
    const letters = mailbox.letters().map(
      ({ id, email, givenName, sentAt }) =>
        html`<article>
          <p class="subtle">${text.to} ${email}, ${written.format(sentAt)}</p>
          <p>${text.dear} <b>${givenName}</b>. ${text.ask}</p>
          <form method="post" action="/mailbox/${id}"><button class="button">${text.confirm}</button></form>
        </article>`,
    );
    const content = html`<main>
      <h1>${text.title}</h1>
      ${letters.length ? letters : html`<p>${text.empty}</p>`}
    </main>`;
    return sendPage(reply, { language, title: text.title, content });
  });

  app.post<{ Params: { id: string } }>('/mailbox/:id', ({ params, headers }, reply) => {
    const language = languageFrom(headers['accept-language'] ?? '');
    const { title, done, gone } = texts[language];
    const isDone = mailbox.confirm(params.id);
    const content = html`<main>
      <h1>${title}</h1>
      <p>${isDone ? done : gone}</p>
    </main>`;
    return sendPage(reply.code(isDone ? 200 : 404), { language, title, content });
  });
};
