import { resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { html, type Html } from './html';

export type Language = 'nl' | 'fr' | 'en';
export type InLanguages = Record<Language, string>;

/** For dates and times. */
export const locales: InLanguages = { nl: 'nl-BE', fr: 'fr-BE', en: 'en-GB' };

export const languageFrom = (text: string): Language =>
  (['nl', 'fr', 'en'] as const).find(language => text.startsWith(language)) ?? 'nl';

interface Page {
  language: Language;
  title: string;
  content: Html;
  /** Names of files in `files/`. */
  scripts?: string[];
}

// After a login, the form redirects to the app, on phones with the app's own scheme.
const policy = [
  "default-src 'none'",
  "script-src 'self'",
  "style-src 'self'",
  "font-src 'self'",
  "img-src 'self'",
  "form-action 'self' ravelo:",
  "frame-ancestors 'self'",
  "base-uri 'none'",
].join('; ');

/** Sends a page in the app's style. */
export const sendPage = (reply: FastifyReply, { language, title, content, scripts = [] }: Page) =>
  reply
    .type('text/html; charset=utf-8')
    .header('content-security-policy', policy)
    .send(
      html`<!doctype html>
        <html lang="${language}">
          <head>
            <meta charset="utf-8" />
            <meta name="viewport" content="width=device-width, initial-scale=1" />
            <meta name="color-scheme" content="light dark" />
            <title>${title}</title>
            <link rel="stylesheet" href="/pages/page.css" />
            ${scripts.map(name => html`<script type="module" src="/pages/${name}"></script>`)}
          </head>
          <body>
            ${content}
          </body>
        </html>`.text,
    );

export const servePageFiles = async (app: FastifyInstance) => {
  await app.register(fastifyStatic, { root: resolve('server/pages/files'), prefix: '/pages/' });
  await app.register(fastifyStatic, {
    root: resolve('node_modules/@expo-google-fonts/figtree'),
    prefix: '/pages/fonts/',
    decorateReply: false,
    maxAge: '30d',
    allowedPath: path => path.endsWith('.ttf'),
  });
};
