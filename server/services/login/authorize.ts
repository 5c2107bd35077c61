import type { FastifyInstance, FastifyRequest } from 'fastify';
import { localIds } from '@/config/localNetwork';
import type { Company } from '../../company';
import { languageFrom } from '../../pages/page';
import { originOf, textIn } from '../../request';
import type { Codes } from './codes';
import { sendAccountList, sendFault, sendReturnPage, sendSignUpForm } from './pages';

/** The error in a login request. The redirect address is only used after it was verified. */
const faultOf = (request: FastifyRequest) => {
  const field = (name: string) => textIn(request.query, name);
  const ownAddresses = ['ravelo://login/return', `${originOf(request)}/login/return`];
  if (!ownAddresses.includes(field('redirect_uri'))) return 'This login does not lead back to the app.';
  if (field('client_id') !== localIds.loginClient) return 'This app is not known here.';
  if (field('response_type') !== 'code') return 'Only the response type "code" is answered.';
  if (field('code_challenge_method') !== 'S256' || !field('code_challenge'))
    return 'The proof key is missing.';
  return undefined;
};

const answerAddress = (request: FastifyRequest, answer: Record<string, string>) => {
  const fields = new URLSearchParams({ ...answer, state: textIn(request.query, 'state') });
  return `${textIn(request.query, 'redirect_uri')}?${fields}`;
};

const pageRequest = (request: FastifyRequest) => ({
  language: languageFrom(textIn(request.query, 'ui_locales')),
  addressFor: (action: string) => {
    const fields = new URLSearchParams(request.query as Record<string, string>);
    fields.set('action', action);
    return `/authorize?${fields}`;
  },
  cancelAddress: answerAddress(request, {
    error: 'access_denied',
    error_description: 'The login was cancelled.',
  }),
});

const newcomerIn = (body: unknown) => {
  const identity = {
    givenName: textIn(body, 'givenName').trim().slice(0, 100),
    familyName: textIn(body, 'familyName').trim().slice(0, 100),
    email: textIn(body, 'email').trim().slice(0, 200),
  };
  const isComplete = identity.givenName && identity.familyName && /^[^\s@]+@[^\s@]+$/.test(identity.email);
  return isComplete ? identity : undefined;
};

/** The page for login and sign-up, which redirects to the app with an authorisation code. */
export const serveLoginPage = (app: FastifyInstance, { accounts, mailbox }: Company, codes: Codes) => {
  app.get('/authorize', (request, reply) => {
    const fault = faultOf(request);
    if (fault) return sendFault(reply, fault);
    const page = pageRequest(request);
    return textIn(request.query, 'action') === 'signup'
      ? sendSignUpForm(reply, page)
      : sendAccountList(reply, page, accounts.all());
  });

  app.post('/authorize', (request, reply) => {
    const fault = faultOf(request);
    if (fault) return sendFault(reply, fault);
    const isSignUp = textIn(request.query, 'action') === 'signup';
    const newcomer = isSignUp ? newcomerIn(request.body) : undefined;
    if (isSignUp && !newcomer) return sendSignUpForm(reply.code(400), pageRequest(request), true);
    const account = newcomer
      ? accounts.open('new', newcomer)
      : accounts.find(textIn(request.body, 'account'));
    if (newcomer && account && !account.emailVerified) mailbox.askToConfirm(account);
    if (!account) return sendAccountList(reply.code(400), pageRequest(request), accounts.all());
    const code = codes.give({
      accountId: account.id,
      challenge: textIn(request.query, 'code_challenge'),
      redirectUri: textIn(request.query, 'redirect_uri'),
      scope: textIn(request.query, 'scope') || undefined,
    });
    return reply.redirect(answerAddress(request, { code }));
  });

  app.get('/login/return', (request, reply) =>
    sendReturnPage(reply, languageFrom(request.headers['accept-language'] ?? '')),
  );
};
