import type { FastifyReply } from 'fastify';
import type { Account } from '../../accounts';
import { html, type Html } from '../../pages/html';
import { sendPage, type Language } from '../../pages/page';
import { texts } from './texts';

interface Request {
  language: Language;
  /** The address of the same page for "login" or "signup". */
  addressFor: (action: string) => string;
  cancelAddress: string;
}

const frame = (title: string, content: Html) =>
  html`<header>
      <strong>Ravelo</strong>
      <h1>${title}</h1>
    </header>
    <main>${content}</main>`;

const initials = ({ person }: Account) => `${person.givenName?.[0] ?? ''}${person.familyName?.[0] ?? ''}`;

export const sendAccountList = (reply: FastifyReply, request: Request, accounts: Account[]) => {
  const { language, addressFor, cancelAddress } = request;
  const text = texts[language];
  const entry = (account: Account) =>
    html`<li>
      <button name="account" value="${account.id}">
        <span class="initials" aria-hidden="true">${initials(account)}</span>
        <span>
          <b>${account.person.givenName ?? ''} ${account.person.familyName ?? ''}</b>
          <small>${text.words[account.kind]}</small>
          <small>${account.email}</small>
        </span>
      </button>
    </li>`;
  const content = html`<p>${text.choose}</p>
    <form method="post" action="${addressFor('login')}">
      <ul class="accounts">
        ${accounts.map(entry)}
      </ul>
    </form>
    <a class="button" href="${addressFor('signup')}">${text.noAccount}</a>
    <a class="button plain" href="${cancelAddress}">${text.cancel}</a>`;
  return sendPage(reply, { language, title: text.logIn, content: frame(text.logIn, content) });
};

export const sendSignUpForm = (reply: FastifyReply, request: Request, isIncomplete = false) => {
  const { language, addressFor, cancelAddress } = request;
  const text = texts[language];
  const content = html`<form method="post" action="${addressFor('signup')}">
      ${isIncomplete && html`<p class="error" role="alert">${text.incomplete}</p>`}
      <label>${text.givenName} <input name="givenName" autocomplete="given-name" required /></label>
      <label>${text.familyName} <input name="familyName" autocomplete="family-name" required /></label>
      <label>${text.email} <input name="email" type="email" autocomplete="email" required /></label>
      <button class="button">${text.signUp}</button>
    </form>
    <a class="button plain" href="${addressFor('login')}">${text.hasAccount}</a>
    <a class="button plain" href="${cancelAddress}">${text.cancel}</a>`;
  return sendPage(reply, { language, title: text.signUp, content: frame(text.signUp, content) });
};

export const sendReturnPage = (reply: FastifyReply, language: Language) => {
  const { done, close } = texts[language];
  const content = frame(done, html`<p>${close}</p>`);
  return sendPage(reply, { language, title: done, content, scripts: ['login-return.js'] });
};

export const sendFault = (reply: FastifyReply, message: string) =>
  sendPage(reply.code(400), {
    language: 'en',
    title: 'Ravelo',
    content: frame('Ravelo', html`<p>${message}</p>`),
  });
