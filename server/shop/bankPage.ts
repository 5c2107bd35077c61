import type { FastifyInstance, FastifyReply } from 'fastify';
import type { Company } from '../company';
import { html } from '../pages/html';
import { languageFrom, sendPage, type Language } from '../pages/page';
import { textIn } from '../request';

const words: Record<Language, Record<'title' | 'question' | 'test' | 'yes' | 'no' | 'done', string>> = {
  nl: {
    title: 'Testbank',
    question: 'Wil je dit betalen?',
    test: 'Dit is een test: er wordt niets afgeschreven.',
    yes: 'Bevestig',
    no: 'Weiger',
    done: 'Klaar. Ga terug naar de app.',
  },
  fr: {
    title: 'Banque de test',
    question: 'Voulez-vous payer ceci ?',
    test: 'Ceci est un test : rien ne sera débité.',
    yes: 'Confirmer',
    no: 'Refuser',
    done: "C'est fait. Retournez à l'app.",
  },
  en: {
    title: 'Test bank',
    question: 'Do you want to pay this?',
    test: 'This is a test: no money moves.',
    yes: 'Confirm',
    no: 'Refuse',
    done: 'Done. Go back to the app.',
  },
};

const euros = (cents: number) => `€ ${(cents / 100).toFixed(2).replace('.', ',')}`;

/**
 * `/bank/<payment>`: the page on which the traveller confirms a payment at the bank. Its address can't be guessed.
 */
export const serveBankPage = (app: FastifyInstance, { payments }: Pick<Company, 'payments'>) => {
  const url = '/bank/:payment';
  const missing = (reply: FastifyReply) => reply.code(404).send({ error: 'No such payment' });

  app.get(url, ({ params, query, headers }, reply) => {
    const payment = payments.find(textIn(params, 'payment'));
    if (!payment) return missing(reply);
    const language = languageFrom(textIn(query, 'language') || String(headers['accept-language']));
    const { title, question, test, yes, no } = words[language];
    const content = html`<main>
      <h1>${title}</h1>
      <p class="subtle">${test}</p>
      <p>${question} <b>${euros(payment.amount)}</b></p>
      <form method="post">
        <button class="button" name="answer" value="yes">${yes}</button>
        <button class="button plain" name="answer" value="no">${no}</button>
      </form>
    </main>`;
    return sendPage(reply, { language, title, content });
  });

  app.post(url, ({ params, query, headers, body }, reply) => {
    const payment = payments.find(textIn(params, 'payment'));
    if (!payment) return missing(reply);
    payments.decide(payment, textIn(body, 'answer') === 'yes');
    const language = languageFrom(textIn(query, 'language') || String(headers['accept-language']));
    const { title, done } = words[language];
    const content = html`<main>
      <h1>${title}</h1>
      <p role="status">${done}</p>
    </main>`;
    return sendPage(reply, { language, title, content, scripts: ['payment-return.js'] });
  });
};
