import type { FastifyInstance, FastifyReply } from 'fastify';
import { html } from '../pages/html';
import { languageFrom, sendPage, type Language } from '../pages/page';
import { textIn } from '../request';
import { forms, formsByEvent, type Form } from './forms';

const words: Record<Language, { send: string; thanks: string; low: string; high: string }> = {
  nl: { send: 'Verstuur', thanks: 'Bedankt, hier leren we van!', low: 'slecht', high: 'top' },
  fr: { send: 'Envoyer', thanks: 'Merci, cela nous aide !', low: 'mauvais', high: 'parfait' },
  en: { send: 'Send', thanks: 'Thank you, this helps us!', low: 'poor', high: 'great' },
};

const sendForm = (reply: FastifyReply, form: Form, language: Language) => {
  const { send, low, high } = words[language];
  const choice = (value: number) =>
    html`<label>
      <input type="radio" name="rating" value="${value}" required /> ${value}
      <span class="subtle">${value === 1 ? low : value === 5 && high}</span>
    </label>`;
  const content = html`<main>
    <h1>${form.title[language]}</h1>
    <form method="post">
      <fieldset>
        <legend>${form.rating[language]}</legend>
        <div class="choices">${[1, 2, 3, 4, 5].map(choice)}</div>
      </fieldset>
      <label>${form.comment[language]} <textarea name="comment" rows="4" maxlength="2000"></textarea></label>
      <button class="button">${send}</button>
    </form>
  </main>`;
  return sendPage(reply, { language, title: form.title[language], content });
};

/** The survey service: which form follows which event, and the forms as pages. */
export const serveSurvey = async (app: FastifyInstance) => {
  const url = '/survey/forms/:key';
  const formFor = (params: unknown) => {
    const key = textIn(params, 'key');
    return Object.hasOwn(forms, key) ? forms[key] : undefined;
  };

  app.get('/survey/:deployment/forms', () => formsByEvent);

  app.get(url, ({ params, query }, reply) => {
    const form = formFor(params);
    const language = languageFrom(textIn(query, 'language'));
    return form ? sendForm(reply, form, language) : reply.code(404).send({ error: 'No such form' });
  });

  app.post(url, ({ params, query, body }, reply) => {
    const form = formFor(params);
    if (!form) return reply.code(404).send({ error: 'No such form' });
    const language = languageFrom(textIn(query, 'language'));
    if (!/^[1-5]$/.test(textIn(body, 'rating'))) return sendForm(reply.code(400), form, language);
    const content = html`<main><h1 role="status">${words[language].thanks}</h1></main>`;
    return sendPage(reply, { language, title: form.title[language], content, scripts: ['survey-done.js'] });
  });
};
