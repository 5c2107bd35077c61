import type { FastifyReply } from 'fastify';
import { html } from './html';
import { sendPage, type InLanguages, type Language } from './page';

export interface Article {
  title: InLanguages;
  /** Paragraphs, separated by empty lines. */
  text: InLanguages;
}

export const sendArticle = (reply: FastifyReply, { title, text }: Article, language: Language) => {
  const paragraphs = text[language].split('\n\n').map(paragraph => html`<p>${paragraph}</p>`);
  const content = html`<main>
    <h1>${title[language]}</h1>
    ${paragraphs}
  </main>`;
  return sendPage(reply, { language, title: title[language], content });
};
