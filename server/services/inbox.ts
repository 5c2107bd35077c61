import type { FastifyInstance } from 'fastify';
import { sendArticle, type Article } from '../pages/article';
import { languageFrom, type Language } from '../pages/page';
import { textIn } from '../request';
import type { Clock } from '../world';
import { HOUR } from '../world/time';
import { letters, type Letter } from './letters';

export interface Message {
  id: string;
  title: string;
  sentDate: string;
  isRead: boolean;
  extras: Record<string, string>;
}

export interface Inbox {
  /** The messages for an installation, newest first. */
  messagesFor(channelId: string): Message[];
  setLanguage(channelId: string, language: Language): void;
  letter(id: string): Letter | undefined;
  markRead(channelId: string, id: string): boolean;
  remove(channelId: string, id: string): boolean;
  /** Sends a new message to all installations. */
  send(article: Article): Letter;
  reset(): void;
}

/** The message centre of the push service. */
export const createInbox = (clock: Clock): Inbox => {
  let sent: Letter[] = letters;
  let read = new Map<string, Set<string>>();
  let removed = new Map<string, Set<string>>();
  const languages = new Map<string, Language>();

  const letter = (id: string) => sent.find(one => one.id === id);
  const note = (marks: Map<string, Set<string>>, channelId: string, id: string) => {
    if (!letter(id)) return false;
    marks.set(channelId, (marks.get(channelId) ?? new Set()).add(id));
    return true;
  };
  const dateOf = ({ sentAt, hoursAgo }: Letter) => sentAt ?? clock.now() - hoursAgo * HOUR;

  return {
    setLanguage: (channelId, language) => void languages.set(channelId, language),
    messagesFor: channelId =>
      sent
        .filter(({ id }) => !removed.get(channelId)?.has(id))
        .map(one => ({
          id: one.id,
          title: one.title[languages.get(channelId) ?? 'nl'],
          sentDate: new Date(dateOf(one)).toISOString(),
          isRead: Boolean(read.get(channelId)?.has(one.id)),
          extras: { ...(one.event && { analytics_event: one.event }) },
        })),
    letter,
    markRead: (channelId, id) => note(read, channelId, id),
    remove: (channelId, id) => note(removed, channelId, id),
    send({ title, text }) {
      const next = { id: `message-${sent.length + 1}`, title, text, hoursAgo: 0, sentAt: clock.now() };
      sent = [next, ...sent];
      return next;
    },
    reset() {
      sent = letters;
      read = new Map();
      removed = new Map();
    },
  };
};

interface Place {
  Params: { channel: string; id: string };
}

export const serveInbox = async (app: FastifyInstance, { inbox }: { inbox: Inbox }) => {
  const unknown = { error: 'No such message' };

  // The app reports its language, which is also used for the messages.
  app.post('/collect/push', ({ body }, reply) => {
    if (textIn(body, 'call') === 'setLocale') {
      inbox.setLanguage(textIn(body, 'channelId'), languageFrom(textIn(body, 'language')));
    }
    return reply.code(204).send();
  });
  app.get<Place>('/push/:channel/messages', ({ params }) => inbox.messagesFor(params.channel));
  app.post<Place>('/push/:channel/messages/:id/read', ({ params }, reply) =>
    inbox.markRead(params.channel, params.id) ? reply.code(204).send() : reply.code(404).send(unknown),
  );
  app.delete<Place>('/push/:channel/messages/:id', ({ params }, reply) =>
    inbox.remove(params.channel, params.id) ? reply.code(204).send() : reply.code(404).send(unknown),
  );
  app.get<Place>('/push/messages/:id', ({ params, query }, reply) => {
    const letter = inbox.letter(params.id);
    if (!letter) return reply.code(404).send(unknown);
    return sendArticle(reply, letter, languageFrom(textIn(query, 'language')));
  });
};
